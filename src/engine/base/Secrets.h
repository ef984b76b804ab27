// The secrets of this installation: random letters and digits that it shares only with a copy of its folder, made when
// they are first asked for and kept in a file that only the player can read. What was encrypted with a lost one reads
// as missing.
#pragma once

#include <string>
#include <string_view>

namespace Corvana::Engine::Secrets {

std::string Get(std::string_view name, size_t length);
std::string Random(size_t length);  // such letters and digits, kept nowhere

void Forget();  // drops what is in memory; the next call reads the file again. For tests.

}  // namespace Corvana::Engine::Secrets
