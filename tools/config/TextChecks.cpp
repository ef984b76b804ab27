#include "tools/config/TextChecks.h"

#include <set>

#include "config/RemoteConfigPopUps.h"
#include "config/RemoteConfigTranslations.h"
#include "engine/assets/Resources.h"
#include "engine/base/Log.h"
#include "engine/text/Language.h"

namespace Corvana::Casual {

using namespace Engine;

void CheckTexts() {
  RemoteConfigTranslations corrected;
  std::set<std::string> ofSurvey;
  for (const QuestionAnswers& question : RemoteConfigSurvey().questionAnswers) {
    ofSurvey.insert(question.question);
    ofSurvey.insert(question.answers.begin(), question.answers.end());
  }
  for (const std::string language : {"English", "Spanish"}) {
    const auto shipped = Resources::Load<Language>(language);
    if (!shipped) return Log::Error("the game's files lack the language " + language);
    const auto texts = corrected.sheet.extract(language);
    const auto newer = texts ? texts.mapped() : std::map<std::string, std::string>();
    const auto all = shipped->With(newer);
    for (const std::string& key : ofSurvey) {
      if (all->Find(key).empty()) Log::Error("the survey's text " + key + " is missing in " + language);
    }
    for (const auto& [key, text] : newer) {
      if (shipped->Find(key).empty() && !ofSurvey.contains(key))
        Log::Error("the game has no text " + key + " in " + language + " to correct");
    }
    if (texts && !RemoteConfigLockit().DateTime().IsSet())
      Log::Error("corrected texts need the key lockitConfig: {\"dateTimeString\": \"28/12/2026 9:30\"}");
  }
  for (const auto& [language, texts] : corrected.sheet) Log::Error("the game doesn't speak " + language);
}

}  // namespace Corvana::Casual
