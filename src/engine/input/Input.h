// What the player does with fingers, mouse and keys, as it stands in this frame. Reading it takes nothing away: the
// interface's controls are notified as well. Tests and scripts play the game by the same road that the device uses:
//
//   Input::FeedDown({360, 200});  Frame::Run(0.02);  Input::FeedUp({360, 200});  Frame::Run(0.02);
//
// Positions are pixels from the screen's lower left corner.
#pragma once

#include <span>
#include <string>

#include "engine/base/Maths.h"

namespace Corvana::Engine {

enum class TouchPhase { Began, Moved, Stationary, Ended, Canceled };

struct Touch {
  int id = 0;
  TouchPhase phase = TouchPhase::Began;
  Vec2 position;
};

class Component;

enum class Key { Text, Backspace, Delete, Left, Right, Home, End, Enter, Back, Shortcut };

struct KeyEvent {
  Key key = Key::Text;
  std::string text;  // what was typed or pasted; of a shortcut, which is Shift and a letter while nobody types, "P"
};

namespace Input {

constexpr int kMouse = -1;  // the mouse is one more finger while its button is held; it only counts as Stationary then

// Every finger on the screen, oldest first, and those that left it in this frame. However fast one is, it begins in one
// frame, where it came down, and moves or ends in a later one.
std::span<const Touch> Touches();
Vec2 MousePosition();        // also while no button is held
bool BackPressed();          // Android's back key, Escape, or Backspace where nobody types
double SecondsSincePress();  // of the back key or a finger, on the app or on its icon, before this frame
bool IsPaused();             // the app is in the background, or its window is minimised
bool IsQuitAsked();          // the player closed the window

// --- While a control has the keyboard's focus, all keys are its own, also the back key.
void SetKeyboardFocus(Component* control, bool wantsText = false);  // a phone shows its keyboard for text
Component* KeyboardFocus();
std::span<const KeyEvent> Keys();  // of this frame, in their order

// --- What a device, a test or a script does. It shows in the next frame.
void FeedDown(Vec2 position, int id = 0);
void FeedMove(Vec2 position, int id = 0);
void FeedUp(Vec2 position, int id = 0);
void FeedBack();
void FeedText(std::string text);
void FeedKey(Key key);
void FeedShortcut(char letter);
void FeedPaused(bool paused);  // the app goes to the background, or comes back
void FeedFocused(bool focused);
void FeedQuit();  // as the window's button does

// --- For the frame loop
void Advance();
void Clear();

}  // namespace Input
}  // namespace Corvana::Engine
