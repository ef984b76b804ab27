/*
 * Turns the text of a score into one track for each song. Reading fills a single Score line by
 * line, and each song line stores a copy of it, so that instruments and settings carry on to the
 * next song while parts start anew. To play a song, one Player for each instrument walks through
 * the parts in order and adds its notes to a track of its own. Those tracks are mixed, with one
 * room shared by all, then looped, faded or cut, and set to the wanted loudness. Time is counted
 * in steps until Sound turns it into seconds.
 */
#include <algorithm>
#include <array>
#include <functional>
#include <future>
#include <map>
#include <random>
#include <stdexcept>

#include "Recipe.h"
#include "engine/base/Errors.h"

namespace Corvana::Studio {
namespace {

struct Chord {
  int root = 0;                  // 0 is C
  int bass = 0;                  // most often the root
  std::vector<int> tones;        // half tones above the root: third, fifth, and what the name adds
  int Degree(char digit) const;  // '1', '3', '5', '7', '9' or '8'
};

struct Instrument {
  std::vector<Layer> layers;
  float gain = 0, pan = 0;
  // The default lies below the -60 that PlaySong asks for, so an instrument stays out of the room
  // unless told otherwise.
  float room = -100;     // dB of what it sends into the room
  float around = 60;     // chords lie around this note; of digits, the root is the next one above
  float note = 0;        // a drum has just this one
  float strum = 0;       // seconds between the notes of a chord
  float loose = 0.006f;  // seconds by which a player misses the beat
  int push = 0;          // strikes in so many last steps of a chord already belong to the next
};

struct Part {
  int line = 0;
  float gain = 0;                                            // dB
  std::vector<Chord> chords;                                 // one for each half bar
  std::map<std::string, std::string> patterns;               // by instrument: a character for each step
  std::map<std::string, std::vector<std::string>> melodies;  // notes with their steps: "E5/4"
};

struct Score {
  Engine::SoundSettings group{.bus = "music", .limit = 1, .loops = true};
  Master master{.loudness = -20, .tail = 1.6f};
  float tempo = 100;  // beats a minute, four to a bar
  int steps = 16;     // to a bar
  float swing = 0;    // how late every other step is, as a share of a step
  std::map<std::string, Instrument> instruments;
  std::map<std::string, Part> parts;
  std::vector<std::string> song;

  // A bar of four beats lasts 240 / tempo seconds: at tempo 100 and 16 steps, 2.4 s a bar and 0.15
  // s a step.
  float Step() const { return 240 / tempo / static_cast<float>(steps); }
};

// --- Reading ---------------------------------------------------------------------------------------------------------

struct ChordName {
  const char* name;
  std::vector<int> tones;
};
// The key is what follows the root, so "Am7" is found as "m7" and a bare "A" as the empty name.
// Tones have to ascend in each row, because Chord::Degree takes the first that fits as the lowest.
const ChordName kChordNames[] = {
    {"", {4, 7}},
    {"m", {3, 7}},
    {"6", {4, 7, 9}},
    {"m6", {3, 7, 9}},
    {"69", {4, 7, 9, 14}},
    {"7", {4, 7, 10}},
    {"9", {4, 7, 10, 14}},
    {"13", {4, 10, 14, 21}},
    {"maj7", {4, 7, 11}},
    {"maj9", {4, 7, 11, 14}},
    {"m7", {3, 7, 10}},
    {"m9", {3, 7, 10, 14}},
    {"m11", {3, 10, 14, 17}},
    {"add9", {4, 7, 14}},
    {"sus", {5, 7}},
    {"7sus", {5, 7, 10}},
    {"9sus", {5, 7, 10, 14}},
    {"m7b5", {3, 6, 10}},
    {"dim7", {3, 6, 9}},
    {"7b9", {4, 7, 10, 13}},
};

// Sets length to the characters that the root takes, so that the caller can go on behind it: 2 for
// "Bbm7", which leaves "m7". The octave is there only to make a full note for PitchFrom; the
// remainder by 12 drops it again.
int RootFrom(const std::string& name, size_t& length) {
  length = name.size() > 1 && (name[1] == '#' || name[1] == 'b') ? 2 : 1;
  return static_cast<int>(PitchFrom(name.substr(0, length) + "4")) % 12;
}

Chord ChordFrom(const std::string& text) {
  const size_t slash = text.find('/');
  const std::string name = text.substr(0, slash);
  size_t length = 0;
  Chord chord;
  chord.root = chord.bass = RootFrom(name, length);
  const auto found = std::ranges::find(kChordNames, name.substr(length), &ChordName::name);
  if (found == std::end(kChordNames)) throw std::invalid_argument("no such chord: " + text);
  chord.tones = found->tones;
  // Only the bass changes: "C/E" keeps the tones of C and gets 4 as its bass.
  if (slash != std::string::npos) chord.bass = RootFrom(text.substr(slash + 1), length);
  return chord;
}

// Gives the half tones from the root to the degree that a digit asks for, so that one pattern fits
// different chords. '3' is 3 in a minor chord, 4 in a major one and 5 in "sus". A chord that lacks
// the degree gives the last argument of lowest: "13" has no fifth here, so '5' gives 7.
int Chord::Degree(char digit) const {
  const auto lowest = [&](int from, int to, int other) {
    const auto found = std::ranges::find_if(tones, [&](int tone) { return tone >= from && tone <= to; });
    return found == tones.end() ? other : *found;
  };
  switch (digit) {
    case '1':
      // Counted upwards from the root, even if the bass is the lower letter: "D/C" gives (0 - 2 +
      // 12) % 12 = 10.
      return (bass - root + 12) % 12;
    case '3':
      return lowest(3, 5, 4);
    case '5':
      return lowest(6, 8, 7);
    case '7':
      // The range begins at 9 so that a sixth, or the 9 of "dim7", can stand in; a plain triad
      // gives the octave.
      return lowest(9, 11, 12);
    case '8':
      return 12;
    default:
      return lowest(13, 14, 14);
  }
}

Instrument ReadInstrument(Line& line) {
  Instrument instrument;
  std::string around, note;
  line.Take("gain", instrument.gain);
  line.Take("pan", instrument.pan);
  line.Take("room", instrument.room);
  line.Take("around", around);
  line.Take("note", note);
  line.Take("strum", instrument.strum);
  line.Take("loose", instrument.loose);
  line.Take("push", instrument.push);
  line.Finish();
  // Both are read as text because they are written as notes. Left empty, they keep their defaults,
  // and a note of 0 tells Strike that the instrument follows the chords.
  if (!around.empty()) instrument.around = PitchFrom(around);
  if (!note.empty()) instrument.note = PitchFrom(note);
  return instrument;
}

void ReadChords(const Line& line, Part& part) {
  for (const std::string& bar : line.words) {
    const std::vector<std::string> halves = Split(bar, ',');
    // A bar such as "C,G" has a chord for each half. With a single chord, front and back are the
    // same piece, so the bar still adds two.
    part.chords.push_back(ChordFrom(halves.front()));
    part.chords.push_back(ChordFrom(halves.back()));
  }
}

// Drops a fraction, so "E5/0.5" lasts 0 steps, which ReadPlaying refuses.
int StepsOf(const std::string& note) { return static_cast<int>(NumberFrom(note.substr(note.find('/') + 1))); }
float PitchOf(const std::string& note) { return PitchFrom(note.substr(0, note.find('/'))); }
bool IsRest(const std::string& note) { return note.starts_with('.'); }

void ReadPlaying(const Line& line, Part& part) {
  for (const std::string& word : line.words) {
    if (word == "|") continue;
    if (word.find("/") != std::string::npos) {
      if (!IsRest(word)) PitchOf(word);  // a wrong one is reported with its line
      if (StepsOf(word) < 1) line.Fail("a note lasts a step at least: " + word);
      part.melodies[line.word].push_back(word);
    } else if (word.find_first_not_of("xXo-.135789") == std::string::npos) {
      // Words and lines of the same instrument are joined, so a pattern may be spread out with
      // spaces and bar lines.
      part.patterns[line.word] += word;
    } else {
      line.Fail("expected steps such as x--.o... or notes such as E5/4: " + word);
    }
  }
}

// There are two chords to a bar: 8 of them at 16 steps make 64 steps.
int StepsOf(const Score& score, const Part& part) { return static_cast<int>(part.chords.size()) * score.steps / 2; }

// A step too much or too little would shift all that follows.
void CheckLengths(const Score& score, const Part& part) {
  const int steps = StepsOf(score, part);
  const auto fail = [&](const std::string& name, size_t played) {
    throw Engine::FormatError(std::to_string(part.line) + ": " + name + " has " + std::to_string(played) +
                              " steps, the part " + std::to_string(steps));
  };
  for (const auto& [name, pattern] : part.patterns) {
    // A pattern repeats, so it only has to divide the part: 16 steps fit into 64, but 24 don't. A
    // melody is played once and has to fill the part exactly.
    if (steps % static_cast<int>(pattern.size()) != 0) fail(name, pattern.size());
  }
  for (const auto& [name, words] : part.melodies) {
    int played = 0;
    for (const std::string& word : words) played += StepsOf(word);
    if (played != steps) fail(name, static_cast<size_t>(played));
  }
}

// What is read so far becomes a song. The next one has its own parts, and may go on with the same instruments.
void EndSong(const Line& line, Score& score, std::vector<Score>& songs) {
  if (line.words.empty()) line.Fail("song needs its parts");
  for (const std::string& name : line.words) {
    if (!score.parts.contains(name)) line.Fail("no such part: " + name);
  }
  // The lengths can't be checked sooner, as a beat line below the parts may still change the
  // steps. Parts that the song doesn't use are checked too.
  for (const auto& [name, checked] : score.parts) CheckLengths(score, checked);
  score.song = line.words;
  songs.push_back(score);
  // The part that ReadSongs points to is gone after this, so it resets that pointer right after
  // the call.
  score.parts.clear();
}

// Indented lines go to whatever the last unindented line opened. The two pointers therefore live
// in the caller between lines, and at most one of them is set.
void ReadLine(Line& line, Score& score, Part*& part, Instrument*& instrument) {
  if (line.isIndented && instrument) {
    instrument->layers.push_back(Layer::Read(line));
  } else if (line.isIndented && part) {
    if (line.word == "chords") return ReadChords(line, *part);
    // This asks for instruments to stand above the parts that use them.
    if (!score.instruments.contains(line.word)) line.Fail("no such instrument: " + line.word);
    ReadPlaying(line, *part);
  } else {
    part = nullptr;
    instrument = nullptr;
    if (line.word == "group") {
      ReadGroup(line, score.group);
    } else if (line.word == "finish") {
      score.master.Read(line);
    } else if (line.word == "beat") {
      line.Take("tempo", score.tempo);
      line.Take("steps", score.steps);
      line.Take("swing", score.swing);
      line.Finish();
    } else if (line.word == "instrument" && line.words.size() == 1) {
      // Unlike in a recipe, naming an instrument again replaces it, layers included. Songs that
      // have ended keep their own copy of the old one.
      instrument = &(score.instruments[line.words[0]] = ReadInstrument(line));
    } else if (line.word == "part" && line.words.size() == 1) {
      part = &score.parts[line.words[0]];
      part->line = line.number;
      line.Take("gain", part->gain);
      line.Finish();
    } else {
      line.Fail("expected group, finish, beat, instrument NAME, part NAME or song PART...");
    }
  }
}

std::vector<Score> ReadSongs(std::string_view text) {
  std::vector<Score> songs;
  Score score;
  Part* part = nullptr;
  Instrument* instrument = nullptr;
  int last = 1;
  for (Line& line : ReadLines(text)) {
    last = line.number;
    try {
      if (line.word == "song" && !line.isIndented) {
        EndSong(line, score, songs);
        part = nullptr;
        instrument = nullptr;
      } else {
        ReadLine(line, score, part, instrument);
      }
    } catch (const std::invalid_argument& error) {
      line.Fail(error.what());
    }
  }
  // Parts left over were written after the last song line, and nothing would play them.
  if (songs.empty() || !score.parts.empty()) throw Engine::FormatError(std::to_string(last) + ": no song at the end");
  return songs;
}

// --- Playing ---------------------------------------------------------------------------------------------------------

// One instrument through the whole song.
class Player {
 public:
  // Keeps references to the score and the name, so both have to outlive the player. The dice start
  // from a fixed number for each name, which makes a score sound the same each time.
  Player(const Score& score, const std::string& name)
      : score(score),
        name(name),
        instrument(score.instruments.at(name)),
        dice(static_cast<unsigned>(name.size()) + 7) {}

  Track Run() {
    for (size_t i = 0; i < score.song.size(); ++i) {
      const Part& part = score.parts.at(score.song[i]);
      // After the last part comes the first again, so a pushed strike at the end already leads
      // back into the beginning.
      const Part& next = score.parts.at(score.song[(i + 1) % score.song.size()]);
      partGain = Times(part.gain);
      PlayPattern(part, next);
      PlayMelody(part);
      // Moved on only when both have played, since Sound counts a part's steps from here.
      firstStep += StepsOf(score, part);
    }
    return std::move(track);
  }

 private:
  void PlayPattern(const Part& part, const Part& next) {
    const auto found = part.patterns.find(name);
    if (found == part.patterns.end()) return;
    const std::string& pattern = found->second;
    const int steps = StepsOf(score, part), size = static_cast<int>(pattern.size());
    for (int step = 0; step < steps; ++step) {
      const char sign = pattern[step % size];
      if (sign == '.' || sign == '-') continue;
      // Each '-' that follows holds the note a step longer: "x--." lasts 3 steps. The count runs
      // on into the pattern's next round, so a '-' at its start prolongs a note at its end, but it
      // stops where the part does.
      int length = 1;
      while (step + length < steps && pattern[(step + length) % size] == '-') ++length;
      // With 16 steps to a bar, step 7 belongs to chord 0, as 7 * 2 / 16 is 0. A push of 1 makes
      // it 8 * 2 / 16 = 1, the chord of the next half bar. Behind the last chord, the next part's
      // first one is taken.
      const size_t chord = static_cast<size_t>(step + instrument.push) * 2 / score.steps;
      Strike(sign, step, length, chord < part.chords.size() ? part.chords[chord] : next.chords.front());
    }
  }

  void PlayMelody(const Part& part) {
    const auto found = part.melodies.find(name);
    if (found == part.melodies.end()) return;
    int step = 0;
    // 0 means that no note has sounded yet. Rests leave it alone, so a rise is also measured
    // across them.
    float before = 0;
    for (const std::string& word : found->second) {
      const int length = StepsOf(word);
      if (!IsRest(word)) {
        const float pitch = PitchOf(word);
        Sound(pitch, step, length, Accent(step, length, before > 0 ? pitch - before : 0), 0);
        before = pitch;
      }
      step += length;
    }
  }

  // As a player breathes: beats and long notes carry the tune, it swells upwards and lets go downwards.
  float Accent(int step, int length, float rise) const {
    // Only the first step of each half bar counts as a beat, so 0 and 8 of 16. A note is long from
    // a quarter of a bar on.
    const float beat = step % (score.steps / 2) == 0 ? 0.1f : 0;
    const float held = length * 4 >= score.steps ? 0.08f : 0;
    // Leaps beyond a fifth count as a fifth, which keeps the result between 0.676 and 1.024.
    return 0.76f + beat + held + std::clamp(rise, -7.f, 7.f) * 0.012f;
  }

  void Strike(char sign, int step, int length, const Chord& chord) {
    const float strength = sign == 'X' ? 1.f : sign == 'o' ? 0.5f : 0.75f;
    // A drum's single step gets length 0, which Envelope takes as never let go, so it rings out by
    // its layers' own decay instead of being choked after a step.
    if (instrument.note > 0) return Sound(instrument.note, step, length > 1 ? length : 0, strength, 0);
    const bool isWhole = sign == 'x' || sign == 'X' || sign == 'o';
    if (!isWhole) {
      // Adding 120 keeps the remainder from going negative: around 45, a C is (0 - 45 + 120) % 12
      // = 3 above, at 48.
      const float root =
          instrument.around + static_cast<float>((chord.root - static_cast<int>(instrument.around) + 120) % 12);
      return Sound(root + static_cast<float>(chord.Degree(sign)), step, length, strength, 0);
    }
    std::vector<float> notes;
    const int lowest = static_cast<int>(instrument.around) - 6;
    // Bigger chords go without their root, which keeps them to their own tones. Around 60 the
    // lowest note is 54, so C major puts its root at 60, its third at 64 and its fifth at 55.
    if (chord.tones.size() < 3) notes.push_back(static_cast<float>(lowest + (chord.root - lowest % 12 + 12) % 12));
    for (const int tone : chord.tones) {  // each in the octave around the middle, so that chords flow into each other
      notes.push_back(static_cast<float>(lowest + ((chord.root + tone) % 12 - lowest % 12 + 12) % 12));
    }
    // The strum delays each note after the one before, so sorting makes it run from low to high.
    std::ranges::sort(notes);
    float later = 0;
    for (const float note : notes) {
      Sound(note, step, length, strength * 0.8f, later);
      later += instrument.strum;
    }
  }

  void Sound(float pitch, int step, int length, float strength, float later) {
    const int place = firstStep + step;
    // Counted from the start of the song. With a swing of 0.3, step 1 sounds at 1.3 steps.
    const float swing = place % 2 == 1 ? score.swing : 0;
    std::uniform_real_distribution<float> chance(-1, 1);
    Note note;
    // The delay lies between 0 and twice `loose`, so a note is never early. The draws for time,
    // strength and seed share one row of dice, so a change in their order or number changes the
    // sound of all later notes.
    note.at = (static_cast<float>(place) + swing) * score.Step() + later + instrument.loose * (1 + chance(dice));
    note.pitch = pitch;
    // The small gap sets repeated notes apart. A length of 0 stays 0.
    note.length = static_cast<float>(length) * score.Step() * 0.95f;
    note.strength = strength * partGain * (1 + 0.08f * chance(dice));
    note.pan = instrument.pan;
    note.seed = dice();
    Play(instrument.layers, note, track);
  }

  const Score& score;
  const std::string& name;
  const Instrument& instrument;
  std::minstd_rand dice;
  int firstStep = 0;
  float partGain = 1;
  Track track;
};

Track PlaySong(const Score& score) {
  Track all, room;
  for (const auto& [name, instrument] : score.instruments) {
    const Track track = Player(score, name).Run();
    Mix(track, instrument.gain, all);
    // The send comes on top of the gain: -6 and -20 reach the room at -26 dB.
    if (instrument.room > -60) Mix(track, instrument.gain + instrument.room, room);
  }
  Mix(RoomOf(room, score.master.tail), 0, all);
  size_t halfBars = 0;
  for (const std::string& name : score.song) halfBars += score.parts.at(name).chords.size();
  // Counted from the steps and not from the track, which goes on ringing after the last of them.
  // Eight half bars at tempo 100 last 9.6 s.
  const size_t size = static_cast<size_t>(static_cast<float>(halfBars * score.steps) / 2 * score.Step() * kRate);
  if (score.group.loops) {
    CloseLoop(all, size);
  } else if (score.master.end > 0) {
    FadeEnd(all, static_cast<size_t>(score.master.end * kRate));
  } else {
    CutSilence(all);
  }
  SetLoudness(all, score.master.loudness, 0);
  return all;
}

}  // namespace

Recorded PlayScore(std::string_view text) {
  const std::vector<Score> songs = ReadSongs(text);
  std::vector<std::future<Track>> played;  // all at once: each takes some seconds
  // The threads read from `songs`. It is declared before the futures, whose destructors wait for
  // their threads, so it outlives them even if one song throws.
  for (const Score& song : songs) played.push_back(std::async(std::launch::async, PlaySong, std::cref(song)));
  // All songs share one group, and the last copy has every group line applied.
  Recorded recorded{songs.back().group, {}};
  // Waits in the order of the songs, which the recordings keep, and passes on what a thread threw.
  for (std::future<Track>& track : played) recorded.recordings.push_back(track.get());
  return recorded;
}

}  // namespace Corvana::Studio
