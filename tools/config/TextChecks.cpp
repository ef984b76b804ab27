#include "tools/config/TextChecks.h"

#include "config/RemoteConfigPopUps.h"
#include "config/RemoteConfigTranslations.h"
#include "engine/assets/Resources.h"
#include "engine/base/Log.h"
#include "engine/text/Language.h"

namespace Corvana::Casual {

using namespace Engine;

void CheckSurveyTexts() {
  RemoteConfigTranslations corrected;
  std::vector<std::string> keys;
  for (const QuestionAnswers& question : RemoteConfigSurvey().questionAnswers) {
    keys.push_back(question.question);
    keys.insert(keys.end(), question.answers.begin(), question.answers.end());
  }
  for (const std::string language : {"English", "Spanish"}) {
    const auto shipped = Resources::Load<Language>(language);
    const auto texts = shipped ? shipped->With(corrected.sheet[language]) : nullptr;
    for (const std::string& key : keys) {
      if (!texts || texts->Find(key).empty()) Log::Error("the survey's text " + key + " is missing in " + language);
    }
  }
}

}  // namespace Corvana::Casual
