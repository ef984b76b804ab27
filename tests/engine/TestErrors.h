// An error in the log fails the test or scenario during which it came. That includes whatever a component threw, and
// every text, sprite, sound, state or clip that was asked for and isn't there. Who provokes one says so beforehand:
//
//   ExpectError("no sprite dragon");
#pragma once

#include <string>

namespace Corvana::Engine {

// From now on errors that contain `part` are in order, and the test fails unless at least one comes.
void ExpectError(std::string part);
// The same where none need come: for tests that damage things at random. "" allows every error.
void AllowErrors(std::string part);

// For the programs that run tests and scenarios.
namespace LoggedErrors {

void Watch();                  // and forget all that was logged and expected so far
std::string TakeUnexpected();  // a line for each different one; empty when all is well
std::string Missed();          // a line for each that was expected and hasn't come

}  // namespace LoggedErrors
}  // namespace Corvana::Engine
