/*
 * Sorts the error lines that the log hands to a hook into expected and unexpected ones. Watch
 * empties both lists and installs the hook, so it comes before any expectation. ExpectError and
 * AllowErrors add parts to look for, which apply only to lines logged later. TakeUnexpected and
 * Missed turn the outcome into text, and one mutex guards both lists.
 */
#include "tests/engine/TestErrors.h"

#include <algorithm>
#include <mutex>
#include <utility>
#include <vector>

#include "engine/base/Log.h"

namespace Corvana::Engine {
namespace {

constexpr size_t kMostErrorsShown = 20;

struct ExpectedError {
  std::string part;
  bool isSatisfied = false;
};

std::mutex errorsLock;  // workers log, too
std::vector<ExpectedError> expectedErrors;
std::vector<std::string> unexpectedErrors;

void NoteError(std::string_view line) {
  const std::lock_guard guard(errorsLock);
  bool isExpected = false;
  for (ExpectedError& expected : expectedErrors) {
    // The loop goes on after a match, so one line can satisfy several expectations.
    if (line.find(expected.part) != line.npos) isExpected = expected.isSatisfied = true;
  }
  // A repeated line is kept once, and after 20 different ones further lines are dropped.
  if (isExpected || unexpectedErrors.size() >= kMostErrorsShown) return;
  if (std::ranges::find(unexpectedErrors, line) == unexpectedErrors.end()) unexpectedErrors.emplace_back(line);
}

}  // namespace

void ExpectError(std::string part) {
  const std::lock_guard guard(errorsLock);
  expectedErrors.push_back({std::move(part), false});
}

void AllowErrors(std::string part) {
  const std::lock_guard guard(errorsLock);
  // Satisfied from the start, so Missed never lists it.
  expectedErrors.push_back({std::move(part), true});
}

void LoggedErrors::Watch() {
  const std::lock_guard guard(errorsLock);
  expectedErrors.clear();
  unexpectedErrors.clear();
  Log::SetErrorHook(NoteError);
  Log::ForgetErrors();
}

std::string LoggedErrors::TakeUnexpected() {
  const std::lock_guard guard(errorsLock);
  std::string lines;
  // The exchange empties the list, so a second call tells only of newer errors.
  for (const std::string& line : std::exchange(unexpectedErrors, {})) lines += "an error was logged: " + line + "\n";
  return lines;
}

std::string LoggedErrors::Missed() {
  const std::lock_guard guard(errorsLock);
  std::string lines;
  for (const ExpectedError& expected : expectedErrors) {
    if (!expected.isSatisfied) lines += "the expected error didn't come: " + expected.part + "\n";
  }
  return lines;
}

}  // namespace Corvana::Engine
