#pragma once

#include <map>
#include <string>

namespace Corvana::Casual {

// Logs an error for what is well written, and still a typing error: an empty text, a number below zero, a character, a
// segment or a product that doesn't exist, a character whom nobody could win, and a version that nobody has yet.
// `values` are the configuration's texts.
void CheckValues(const std::map<std::string, std::string>& values);

}  // namespace Corvana::Casual
