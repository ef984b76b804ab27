#pragma once

namespace Corvana::Casual {

// Logs an error for each question and answer of the survey that some language has no text for, neither among the
// game's files nor among the corrected texts. Players would read its key.
void CheckSurveyTexts();

}  // namespace Corvana::Casual
