#include "quests/ui/QuestUIData.h"

#include <charconv>
#include <map>
#include <string_view>

#include "characters/NpcCollection.h"
#include "engine/base/Text.h"
#include "engine/ui/Image.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

enum class MetaKind { None, Plain, Person, Colour, Booster, Special, PreSpecial };

struct QuestKind {
  const char *text, *image;  // the image may go on with the meta
  MetaKind meta = MetaKind::None;
};
const std::map<std::string_view, QuestKind> kQuestKinds = {
    {"heart", {"questHearts", "questArt_Hearts"}},
    {"level-finish", {"questLevelFinish", "questArt_WinLevel"}},
    {"level-moves", {"questLevelMoves", "questArt_WinLevel", MetaKind::Plain}},
    {"level-streak", {"questLevelStreak", "questArt_WinLevel"}},
    {"level-stars", {"questLevelStars", "questArt_Stars", MetaKind::Plain}},
    {"streak", {"questStreak", "questArt_AppStart"}},
    {"cg", {"questCg", "questArt_Photo"}},
    {"cg-complete", {"questCgComplete", "questArt_PhotoComplete"}},
    {"chat", {"questChat", "questArt_Chat"}},
    {"chat-npc", {"questChatNpc", "questArt_ChatNpc", MetaKind::Person}},
    {"decorate", {"questDecorate", "questArt_Decorate"}},
    {"decorate-npc", {"questDecorateNpc", "questArt_DecorateNpc", MetaKind::Person}},
    {"renovate", {"questRenovate", "questArt_Renovate"}},
    {"renovate-npc", {"questRenovateNpc", "questArt_RenovateNpc", MetaKind::Person}},
    {"match", {"questMatch", "questArt_Match"}},
    {"timegate", {"questTimeGate", "questArt_Timegate"}},
    {"timegate-skip", {"questTimeGateSkip", "questArt_TimegateSkip"}},
    {"cube", {"questCube", "questArt_Cube", MetaKind::Colour}},
    {"booster", {"questBooster", "questArt_Booster", MetaKind::Booster}},
    {"special", {"questSpecial", "", MetaKind::Special}},
    {"pre-special", {"questPreSpecial", "", MetaKind::PreSpecial}}};

const std::map<std::string_view, const char*> kColourWords = {
    {"1", "colorRed"}, {"2", "colorYellow"}, {"3", "colorGreen"}, {"4", "colorBlue"}, {"5", "colorPurple"}};

struct SpecialWords {
  const char *text, *image;
};
const std::map<std::string_view, SpecialWords> kSpecials = {
    {"rocket", {"specialRockets", "questArt_SpecialRocket"}},
    {"bomb", {"specialBombs", "questArt_SpecialBomb"}},
    {"lightning", {"specialLightnings", "questArt_SpecialLightning"}},
    {"rocket+rocket", {"specialRocketRocket", "questArt_SpecialsComboRocketPlusRocket"}},
    {"bomb+rocket", {"specialBombRocket", "questArt_SpecialsComboBombPlusRocket"}},
    {"bomb+bomb", {"specialBombBomb", "questArt_SpecialsComboBombPlusBomb"}},
    {"lightning+rocket", {"specialLightningRocket", "questArt_SpecialsComboLightningPlusRocket"}},
    {"lightning+bomb", {"specialLightningBomb", "questArt_SpecialsComboLightningPlusBomb"}},
    {"lightning+lightning", {"specialLightningLightning", "questArt_SpecialsComboLightningPlusLightning"}}};
const std::map<std::string_view, SpecialWords> kPreSpecials = {
    {"rocket", {"specialRocket", "questArt_SpecialRocket"}},
    {"bomb", {"specialBomb", "questArt_SpecialBomb"}},
    {"lightning", {"specialLightning", "questArt_SpecialLightning"}}};

std::string TextForCount(const std::string& key, int count) {
  const ILocalizationEngine& texts = *Game::Instance().LocalizationEngine();
  const std::string single = count == 1 ? texts.Find(key + "_one") : "";
  return single.empty() ? texts.Get(key) : single;
}

int NumberIn(const std::string& text) {  // 0 if it is none
  int number = 0;
  const char* end = text.data() + text.size();
  return std::from_chars(text.data(), end, number).ptr == end ? number : 0;
}

template <class Value>
const Value* Lookup(const std::map<std::string_view, Value>& table, const std::string& key) {
  const auto found = table.find(key);
  return found == table.end() ? nullptr : &found->second;
}

struct QuestArt {
  TemplateRef pictures;  // they stay for the whole run: a list shows several of them at once
};

}  // namespace

std::optional<QuestUIData> QuestUIData::Of(const Quest& quest) {
  const QuestKind* kind = Lookup(kQuestKinds, quest.type);
  if (!kind) return std::nullopt;
  QuestUIData data;
  data.image = kind->image;
  std::string meta;
  switch (kind->meta) {
    case MetaKind::None:
      break;
    case MetaKind::Plain:
      meta = quest.meta;
      break;
    case MetaKind::Person:
      data.npcId = NumberIn(quest.meta);
      if (const Npc* npc = Game::Instance().NpcCollection()->GetNpc(data.npcId)) meta = npc->Name();
      break;
    case MetaKind::Colour:
      data.image += quest.meta;
      if (const auto* word = Lookup(kColourWords, quest.meta)) meta = TextForCount(*word, quest.target);
      break;
    case MetaKind::Booster:
      data.image += quest.meta;
      meta = TextForCount("booster" + quest.meta, quest.target);
      break;
    case MetaKind::Special:
    case MetaKind::PreSpecial:
      if (const auto* words = Lookup(kind->meta == MetaKind::Special ? kSpecials : kPreSpecials, quest.meta)) {
        meta = TextForCount(words->text, quest.target);
        data.image = words->image;
      }
      break;
  }
  data.description = FillNamed(TextForCount(kind->text, quest.target), "[target]", std::to_string(quest.target));
  if (kind->meta != MetaKind::None) data.description = FillNamed(data.description, "[meta]", meta);
  return data;
}

void QuestUIData::ShowImageIn(Node& container) const {
  for (Node* old : std::vector<Node*>(container.Children().begin(), container.Children().end())) old->Destroy();
  TemplateRef& art = Game::Instance().Owned<QuestArt>().pictures;
  if (!art) art = AssetBundleManager::LoadAsset<Template>("home", "questArt");
  const Node* original = image.empty() ? nullptr : art->Original().FindBelow(image);
  if (!original) return;
  Node& picture = original->Copy();
  picture.SetParent(&container, Keep::LocalPlace);
  const Npc* npc = Game::Instance().NpcCollection()->GetNpc(npcId);
  if (Node* person = picture.FindBelow("picture"); person && npc)
    person->Get<Image>()->ShowPicture(npc->GetProfileAvatarTexture());
}

}  // namespace Corvana::Casual
