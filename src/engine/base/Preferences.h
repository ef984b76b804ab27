// The preference store: whole numbers and texts under a key, kept in one file of the player's. What is set can be read
// at once; it outlives a kill after Flush, when the app pauses and when it quits. The file has a backup
// (BackedUpFile.h).
#pragma once

#include <string>
#include <string_view>

namespace Corvana::Engine::Preferences {

bool HasKey(std::string_view key);
int GetInt(std::string_view key, int otherwise = 0);  // `otherwise` also for a key that holds a text
std::string GetText(std::string_view key, std::string_view otherwise = "");
void SetInt(std::string_view key, int value);
void SetText(std::string_view key, std::string_view value);
void Delete(std::string_view key);
void DeleteAll();
void Flush();  // never throws: what the disk refuses is tried again (RetriedSave.h)

void Forget();  // drops what is in memory; the next call reads the file again. For tests.

}  // namespace Corvana::Engine::Preferences
