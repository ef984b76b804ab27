// The device that makes sounds heard, on SDL2_mixer. Without one, or before it is opened, everything is silent and goes
// on all the same: when a sound ends is a matter of the game's clock (Sounds.h).
#pragma once

#include <memory>

#include "engine/sound/Sound.h"

namespace Corvana::Engine::Speaker {

using Voice = int;  // one sound that is heard; 0 is none, and a voice that has ended takes no more orders

void Open();  // again is fine
void Close();

// `pitch` 2 is an octave higher; long sounds keep theirs.
Voice Play(const std::shared_ptr<const Sound>& sound, float volume, float pitch, bool loops);
void SetVolume(Voice voice, float volume);
void Pause(Voice voice, bool isPaused);
void Hush(bool isHushed);                       // all of it: long sounds wait, short ones go by unheard
void Stop(Voice voice, float seconds = 0.03f);  // it seems at once, but without a click; long sounds may die away

}  // namespace Corvana::Engine::Speaker
