// The parts of web addresses and forms.
#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace Corvana::Engine::Url {

using Fields = std::vector<std::pair<std::string, std::string>>;  // names and values, in order; a name may come twice

std::string Escape(std::string_view text);    // percent-encodes all but letters, digits and "-._~"
std::string Unescape(std::string_view text);  // a "%" without two digits stays as it is

std::string EncodeFields(const Fields& fields);  // a=1&b=2, for a query or a form
Fields DecodeFields(std::string_view text);      // "+" is a space

bool IsLoopback(std::string_view host);  // "localhost", "127.0.0.1", "[::1]"

}  // namespace Corvana::Engine::Url
