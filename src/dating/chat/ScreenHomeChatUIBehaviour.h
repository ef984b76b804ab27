#pragma once

#include <memory>

#include "characters/PlayerNpcMatches.h"
#include "dating/chat/ChatOverviewItemBehaviour.h"
#include "dating/chat/PlayerChoicesBehaviour.h"
#include "dating/chat/StoryPlayer.h"
#include "foundation/AndroidHelperBehaviour.h"
#include "foundation/ITabScreen.h"

namespace Corvana::Casual {

// The home tab: the list of all chats, or the conversation with the current match. A conversation has one StoryPlayer,
// which plays only while it is in sight and the splash screen has gone, and wakes whenever her match changes.
class ScreenHomeChatUIBehaviour : public StagioBaseComponent,
                                  public ITabScreen,
                                  public IPlayerNpcMatchesObserver,
                                  public IPlayerNpcMessagesObserver,
                                  public IAndroidHelperObserver,
                                  public IStoryPlayerView {
 public:
  Ref<PlayerChoicesBehaviour> playerChoices;

  // --- The ways in. Each switches to the home tab.
  void OnLoadChatDetails(PlayerNpcMatch& match);  // the player chose her: the story goes on after a moment
  void EnterConversation(PlayerNpcMatch& match);  // she was just won: it begins after a second
  void ShowAllChats();

  // --- For the menu
  void Initialize();  // once the matches are there: the current one, else the list
  bool IsReady() const { return isReady; }
  void Unload();  // gives bubbles and rows back to their pools
  void ShowTab(bool) override { Show(); }
  void HideTab(bool) override { Hide(); }
  void Hide();

  // --- What it shows
  bool IsVisible() const { return isVisible; }
  bool IsOpenOn(const PlayerNpcMatch& match) const { return isVisible && Match() == &match; }
  bool IsTalking() const;        // she is there, or was: the player still reads her farewell
  void ConfigureChatOverview();  // the rows anew
  void UpdateChatDetailsOnlineStatus() override;
  void ChatInputfieldSetup();                     // it tells of the videos that her chat still takes to begin
  void DrawChatActionButton(bool chatIsEnabled);  // else a note that she is offline; the game always enables it
  void ForceHidePlayerChoices();
  Node& ChatInputButton() const { return *buttonChatInput; }
  void SetRoomBelowInput(float room);  // for a hint that points at the tabs
  ChatMsgBehaviour* NewestBubble() const { return conversation->Newest(); }

  // --- The story of the open conversation (StoryPlayer.h)
  void PlayChat();
  void Resume();                     // in the next frame, unless it plays or is about to
  void SetStoryPaused(bool paused);  // while her room lies over it
  void StoreMessage(const NpcMessagePtr& message) { Ref(story.get())->StoreMessage(message); }
  void PlayPlayerChoiceMessage(const NpcMessagePtr& message) { Ref(story.get())->PlayPlayerChoiceMessage(message); }
  void UnpackPresent(int number) { Ref(story.get())->UnpackPresent(number); }
  void TransferHeartsToChatUI(ChatMsgBehaviour& chatMsgBehaviour);

  // --- Buttons
  void OnClickButtonBack();
  void OnClickStartChat();
  void OnClickButtonAddChat();
  void OnAlbumButtonClick();
  void OnBioButtonClick();

  void Created();
  static void Describe(Binder& b);

 private:
  PlayerNpcMatch* Match() const { return story ? story->Match() : nullptr; }
  void Show();
  void SwitchToHomeTab();
  Steplet ShowDuePopUps();
  bool AnnouncePremiumTab();

  void OpenConversation(PlayerNpcMatch& match, double playDelay);
  void ConfigureChatDetails(PlayerNpcMatch& match, bool newShowChatOptions);
  void SetChatDetailsToVipOrRegular(const Npc& npc);
  void SetupChatDetailsFUTX();
  void CloseConversation();
  void ShowOverview(const char* state);
  ChatOverviewItemBehaviour& AddChatOverviewItem(PlayerNpcMatch& match);
  void RecycleChatOverviewItems();

  void WakeAfter(double seconds);
  Steplet DelayedPlayChat(double seconds);
  bool MayPlay() const;
  void ResetCurrentMatchUnReadMessages();
  void PlaceInput();
  void OfferChoices(const NpcMessageList& choices) override;

  void OnMessagesAreReady() override;
  void OnMatchesAreReady() override;
  void OnMatchUpdated(PlayerNpcMatch* match) override;
  void OnMatchRemoved() override;
  void OnVipGirlsAdded() override;
  void OnBackButtonPressed() override;
  void OnGirlRvRewarded(const PlayerNpcMatch* match);  // a video to begin her chat

  Ref<Animator> animator;
  Ref<ConversationList> conversation;
  Ref<Node> overviewContent, panelFindMore, buttonAddChat;
  Ref<Label> textNpcName, textChatInput, textRvCounter, textNpcOffline;
  Ref<Image> avatarImage;
  Ref<Node> inputLine, buttonChatInput, rvIcon, indicatorOnline, indicatorOffline, buttonBack, albumAndBio;
  Ref<Node> backgroundDefault, backgroundVip, outlineVip;
  Ref<class RoomsSystemProgressToNextGift> roomBadge;
  float inputHeight = 120;  // what the list leaves free while the answer panel is lower
  float answersHeight = 0, roomBelowInput = 0;
  Tween inputSlide;

  std::unique_ptr<StoryPlayer> story;  // none in the overview
  std::vector<Ref<ChatOverviewItemBehaviour>> chatOverviewItems;
  bool isVisible = false, isReady = false, isStoryPaused = false;
  bool hasBeenOnline = false;   // since the player came to her
  bool showChatOptions = true;  // the next answers open the panel by themselves
  StepletHandle delayedStart, popUpSequence;
};

}  // namespace Corvana::Casual
