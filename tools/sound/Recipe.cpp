/*
 * Turns the text of a recipe into one track for each take, and packs the tracks of recipes and
 * scores into the bytes of a sound file. The whole text is read into one Recipe before a note is
 * played, so group, takes and finish may stand anywhere, while an instrument has to come before
 * its strikes. Each take plays the loose layers and all strikes into one track at its own pitch,
 * which then passes through echo, room, ending and loudness in that order.
 */
#include "Recipe.h"

#include <algorithm>
#include <map>
#include <stdexcept>

#include "Recording.h"
#include "engine/base/Errors.h"

namespace Corvana::Studio {
namespace {

struct Strike {  // a note that an instrument plays
  std::string instrument;
  Note note;
  bool followsTake = false;  // its pitch is relative to the take's
};

struct Recipe {
  Engine::SoundSettings group;
  Master master;
  // The braces list one take, at pitch 72; they don't ask for 72 takes.
  std::vector<float> takes{72};
  std::vector<Layer> layers;
  std::map<std::string, std::vector<Layer>> instruments;
  std::vector<Strike> strikes;
};

// A tone that is sustained and never let go would drone on.
void ExpectEnd(const std::vector<Layer>& layers, float length, const Line& line) {
  // Either length is enough, since Envelope lets go at the layer's own and else at the note's.
  const auto drones = [&](const Layer& layer) { return layer.sustain > 0 && layer.length <= 0 && length <= 0; };
  if (std::ranges::any_of(layers, drones)) line.Fail(line.word + " is sustained, and needs a length");
}

Strike ReadStrike(Line& line) {
  Strike strike{line.word, {}, true};
  std::string note = "+0";
  float gain = 0;
  line.Take("note", note);
  line.Take("at", strike.note.at);
  line.Take("length", strike.note.length);
  line.Take("gain", gain);
  line.Take("pan", strike.note.pan);
  line.Finish();
  // With a sign in front, the pitch is an interval that PlayTake adds to the take's. The default
  // "+0" has one too, so a strike without a note follows the take.
  strike.followsTake = note.starts_with('+') || note.starts_with('-');
  strike.note.strength = Times(gain);
  try {
    strike.note.pitch = PitchFrom(note);
  } catch (const std::invalid_argument& error) {
    line.Fail(error.what());
  }
  return strike;
}

std::vector<float> ReadTakes(const Line& line) {
  std::vector<float> takes;
  try {
    for (const std::string& word : line.words) takes.push_back(PitchFrom(word));
  } catch (const std::invalid_argument& error) {
    line.Fail(error.what());
  }
  if (takes.empty()) line.Fail("takes needs a note for each recording");
  return takes;
}

Recipe ReadRecipe(std::string_view text) {
  Recipe recipe;
  std::vector<Layer>* instrument = nullptr;
  for (Line& line : ReadLines(text)) {
    if (line.isIndented) {
      if (!instrument) line.Fail("this line belongs to no instrument");
      instrument->push_back(Layer::Read(line));
      continue;
    }
    instrument = nullptr;
    if (line.word == "group") {
      ReadGroup(line, recipe.group);
    } else if (line.word == "takes") {
      recipe.takes = ReadTakes(line);
    } else if (line.word == "finish") {
      recipe.master.Read(line);
    } else if (line.word == "instrument" && line.words.size() == 1) {
      // Naming an instrument again adds to its layers, as the map hands back the one it has.
      instrument = &recipe.instruments[line.words[0]];
    } else if (recipe.instruments.contains(line.word)) {
      recipe.strikes.push_back(ReadStrike(line));
      ExpectEnd(recipe.instruments[line.word], recipe.strikes.back().note.length, line);
    } else {
      recipe.layers.push_back(Layer::Read(line));
      // A loose layer is played by a note without a length, so it has to bring its own.
      ExpectEnd({recipe.layers.back()}, 0, line);
    }
  }
  if (recipe.layers.empty() && recipe.strikes.empty()) throw Engine::FormatError("1: the recipe plays nothing");
  return recipe;
}

Track PlayTake(const Recipe& recipe, float pitch, unsigned seed) {
  Track track;
  Play(recipe.layers, {.pitch = pitch, .seed = seed}, track);
  for (const Strike& strike : recipe.strikes) {
    Note note = strike.note;
    if (strike.followsTake) note.pitch += pitch;
    // Counted on from the take's seed, so that each run sounds the same: the strikes of the first
    // take get 62, 93, 124 and so on.
    note.seed = ++seed * 31;
    Play(recipe.instruments.at(strike.instrument), note, track);
  }
  const Master& master = recipe.master;
  if (master.echo > 0) AddEcho(track, master.echo, master.echoGain);
  // Comes after the echo, so that the room answers the repeats too.
  if (master.room > -60) Mix(RoomOf(track, master.tail), master.room, track);
  if (master.end > 0) {
    const size_t size = static_cast<size_t>(master.end * kRate);
    recipe.group.loops ? CloseLoop(track, size) : FadeEnd(track, size);
  }
  JoinSides(track);
  // Done once the sides are joined and the end is shaped, so that it acts on what will be heard.
  SetLoudness(track, master.loudness, kMoment);
  if (!recipe.group.loops) CutSilence(track);
  return track;
}

}  // namespace

void ReadGroup(Line& line, Engine::SoundSettings& group) {
  line.Take("bus", group.bus);
  line.Take("volume", group.volume);
  line.Take("spread", group.spread);
  line.Take("apart", group.apart);
  line.Take("limit", group.limit);
  line.Take("loops", group.loops);
  line.Take("climb", group.climb);
  line.Finish();
}

Recorded PlayRecipe(std::string_view text) {
  const Recipe recipe = ReadRecipe(text);
  Recorded recorded{recipe.group, {}};
  unsigned seed = 1;
  // Each take has its own seed, so noise and plucks differ even between takes at the same pitch.
  for (const float pitch : recipe.takes) recorded.recordings.push_back(PlayTake(recipe, pitch, seed++));
  return recorded;
}

std::string SoundFromRecipe(std::string text) {
  const Recorded recorded = PlayRecipe(text);
  Engine::SoundFile file{recorded.settings, {}};
  for (const Track& track : recorded.recordings) file.recordings.push_back(ToWave(track, 1));
  return file.Write();
}

std::string SoundFromScore(std::string text) {
  const Recorded recorded = PlayScore(text);
  Engine::SoundFile file{recorded.settings, {}};
  for (const Track& track : recorded.recordings) file.recordings.push_back(ToOgg(track));
  return file.Write();
}

}  // namespace Corvana::Studio
