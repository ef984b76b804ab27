/*
 * Builds the footer of a duel and gives both players their boosters. Attach reads the boosters
 * brought to the challenge, sorts them into local and remote, makes both, and puts the footer with
 * their pictures into the level's UI. The two public functions choose the footer type and register
 * it with the level's boosters. A level must therefore be loaded, with its challenge, before
 * either is called.
 */
#include "level/boosters/duel/DuelFooters.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "level/boosters/charge/BoosterFactory.h"
#include "level/play/LevelPlay.h"
#include "rewards/stock/BoosterCollection.h"

namespace Corvana::Casual {

COMPONENT(Footer2Behaviour)
COMPONENT(FooterBBehaviour)

void Footer2Behaviour::Describe(Binder& b) {
  FIELDS(Footer2Behaviour, animator, localBoosterButton, remoteBoosterButton, gaugeBehaviour);
  // These two may be missing from a blueprint, which is why ShowGaugesOfBothSides checks them for
  // null.
  OPTIONAL_FIELDS(Footer2Behaviour, localGaugeBehaviour, remoteGaugeBehaviour);
}

void Footer2Behaviour::Show() {
  animator->Play("Appear");
  gaugeBehaviour->Show();
  StartSteplet(ShowGaugesOfBothSides());
}

Steplet Footer2Behaviour::ShowGaugesOfBothSides() {
  co_await EndOfFrame();
  co_await EndOfFrame();
  if (localGaugeBehaviour) localGaugeBehaviour->Show();
  if (remoteGaugeBehaviour) remoteGaugeBehaviour->Show();
}

void Footer2Behaviour::ShowBoosters(const SpriteRef& local, const SpriteRef& remote) {
  localBoosterButton->boosterImage->SetSprite(local);
  remoteBoosterButton->boosterImage->SetSprite(remote);
}

void Footer2Behaviour::ShowCharges(int local, int remote, int gauge) {
  localBoosterButton->SetCurrentCharge(local);
  remoteBoosterButton->SetCurrentCharge(remote);
  gaugeBehaviour->SetCurrentCharge(gauge);
}

void FooterBBehaviour::ShowBoosters(const SpriteRef& local, const SpriteRef& remote) {
  localBoosterImage->SetSprite(local);
  remoteBoosterImage->SetSprite(remote);
}

void FooterBBehaviour::Describe(Binder& b) {
  FIELDS(FooterBBehaviour, localBoosterButton, remoteBoosterButton, localBoosterImage, remoteBoosterImage);
}

namespace {

// A player who brought no booster gets type 1, the laser zapper.
int IdOf(const std::optional<GameSparksChallengeBooster>& brought) { return brought ? brought->boosterID : 1; }

SpriteRef ArtOf(int boosterId) {
  return Game::Instance().BoosterCollection()->GetBoosterType(boosterId)->ButtonImage();
}

template <class Footer>
Footer& Attach(std::string_view blueprint) {
  const LevelPlay& level = *Game::Instance().LevelPlay();
  const GameSparksChallenge& challenge = level.Challenge();
  int localId = IdOf(challenge.challengerBooster), remoteId = IdOf(challenge.challengedBooster);
  // The challenge lists its players by role, not by side. If the challenger brought 3 and the
  // local player, who was challenged, brought 1, the ids start as 3 and 1 and are swapped to 1 and
  // 3.
  if (challenge.challenger != challenge.LocalPlayer()) std::swap(localId, remoteId);
  level.LocalPlayer().booster = BoosterFactory::GetBooster(localId);
  level.RemotePlayer().booster = BoosterFactory::GetBooster(remoteId);
  Node& node = AssetBundleManager::LoadAsset<Template>("ingame", blueprint)->Make();
  node.SetParent(&Game::Instance().LevelPlay()->Loader().ContainerUI0(), Keep::LocalPlace);
  CanvasUtil::FixName(node);
  // The blueprint must carry the Footer component on its root node, since the result is used
  // without a check.
  auto& footer = *node.Get<Footer>();
  footer.ShowBoosters(ArtOf(localId), ArtOf(remoteId));
  return footer;
}

}  // namespace

Footer2Behaviour& AttachFooterChargeBooster() {
  auto& footer = Attach<Footer2Behaviour>("Footer2");
  // Registered before Show, so the level already knows the footer when its gauges start to appear.
  Game::Instance().LevelPlay()->boosters.footerChargeBooster = &footer;
  footer.Show();
  return footer;
}

FooterBBehaviour& AttachFooterFixedBooster() {
  auto& footer = Attach<FooterBBehaviour>("FooterB");
  Game::Instance().LevelPlay()->boosters.footerFixedBooster = &footer;
  return footer;
}

}  // namespace Corvana::Casual
