#pragma once

namespace Corvana::Casual {

// Logs an error for what would show a key in place of a text, or would never show: a question or an answer of the
// survey without one in some language, and a corrected text in an unknown language, for an unknown key, or without its
// date.
void CheckTexts();

}  // namespace Corvana::Casual
