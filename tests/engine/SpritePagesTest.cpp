/*
 * Checks when the pages of sprites are read from a bundle and become textures. The fixture writes
 * a bundle of three tiny pages to a temporary file, hangs a picture for each under a screen, and
 * shows after each frame which pages have a handle. Preload puts the pages of the visible pictures
 * in a queue, Advance brings them one by one, and BringForDrawing brings a page without waiting
 * for its turn.
 */
#include <gtest/gtest.h>

#include <filesystem>
#include <string>
#include <vector>

#include "engine/assets/SpritePages.h"
#include "engine/base/Files.h"
#include "engine/draw/Window.h"
#include "engine/scene/Node.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Time.h"
#include "engine/ui/Image.h"

namespace Corvana::Engine {
namespace {

// A screen with three pictures, each on a page of its own; the last one is hidden.
class SpritePagesTest : public testing::Test {
 protected:
  SpritePagesTest() {
    BundleIndex index;
    std::vector<std::string> parts;
    // The step runs after the body, so there is a last part to measure, and each page begins where
    // the one before it ends.
    for (int64_t at = 0; parts.size() < 3; at += static_cast<int64_t>(parts.back().size())) {
      parts.push_back(CompressPart(std::string(4, '\xff'), 1));
      index.pages.push_back({1, 1, {at, static_cast<int64_t>(parts.back().size())}});
    }
    Files::Write(path, WriteBundle(index, parts));
    const auto file = std::make_shared<BundleFile>(path);
    for (const BundleIndex::Page& page : index.pages) {
      pages.push_back(SpritePages::Make(file, page));
      const auto sprite = std::make_shared<Sprite>();
      sprite->texture = pages.back();
      Node& node = Node::Make("picture", &screen);
      node.Add<Image>().SetSprite(sprite);
      node.SetActive(pages.size() < 3);
    }
    SpritePages::SetWaiting(true);
  }
  // This body runs before the members are destroyed, so the window and the path are still there
  // for it. The waiting flag and the scene are shared and would otherwise reach into the next
  // test.
  ~SpritePagesTest() override {
    SpritePages::SetWaiting(false);
    SpritePages::Clear();
    Scene::Clear();
    std::filesystem::remove(path);
  }
  // Lets one frame pass and gives one digit for each page in order, so "100" means that only the
  // first has a handle.
  std::string PagesThereAfterFrame() {
    Time::Advance(0.02);
    SpritePages::Advance();
    std::string there;
    for (const auto& page : pages) there += page->Handle() ? '1' : '0';
    return there;
  }

  const std::string path = (std::filesystem::temp_directory_path() / "heartline-sprite-pages").string();
  Window window{"test", 40, 80};
  // The screen hangs under an inactive node, as before it opens. Still its pages are preloaded, so
  // a picture counts as hidden by what is switched off within the screen.
  Node& screen = Node::Make("screen", &Scene::Inactive());
  std::vector<std::shared_ptr<Texture>> pages;
};

TEST_F(SpritePagesTest, AScreensPagesComeOneByOneBeforeItOpens) {
  EXPECT_EQ(PagesThereAfterFrame(), "000");
  SpritePages::Preload(screen);
  EXPECT_EQ(PagesThereAfterFrame(), "000") << "the first is being read";
  EXPECT_EQ(PagesThereAfterFrame(), "100");
  EXPECT_EQ(PagesThereAfterFrame(), "110");
  EXPECT_EQ(PagesThereAfterFrame(), "110") << "nothing hidden is read";
}

TEST_F(SpritePagesTest, WhatIsDrawnBeforeItsTurnIsThereAtOnce) {
  SpritePages::Preload(screen);
  PagesThereAfterFrame();
  pages[1]->BringForDrawing();  // still waits
  pages[0]->BringForDrawing();  // is being read
  EXPECT_TRUE(pages[0]->Handle() && pages[1]->Handle());
  EXPECT_EQ(PagesThereAfterFrame(), "110");
}

TEST_F(SpritePagesTest, AllThatAFrameDrawsIsThereInThatFrame) {
  SpritePages::Preload(screen);
  PagesThereAfterFrame();                                                              // the first is being read
  const auto unread = Texture::OnDemand(1, 1, [] { return std::string(4, '\xff'); });  // of no bundle
  // The list mixes a hidden page that was never queued, one without a bundle, one being read and
  // one waiting.
  SpritePages::BringForDrawing(std::vector{pages[2].get(), unread.get(), pages[0].get(), pages[1].get()});
  EXPECT_TRUE(unread->Handle());
  EXPECT_EQ(PagesThereAfterFrame(), "111");
}

TEST_F(SpritePagesTest, AfterAnEndItBeginsAnew) {
  SpritePages::Preload(screen);
  PagesThereAfterFrame();
  SpritePages::Clear();
  SpritePages::Preload(screen);
  // The read that Clear broke off must not hold up the new queue, nor bring in the hidden page.
  for (int i = 0; i < 5; ++i) PagesThereAfterFrame();
  EXPECT_EQ(PagesThereAfterFrame(), "110");
}

TEST_F(SpritePagesTest, WhatAPhoneHasLostComesAgain) {
  for (int times = 0; times < 2; ++times) {
    SpritePages::Preload(screen);
    for (const char* there : {"000", "100", "110"}) EXPECT_EQ(PagesThereAfterFrame(), there) << times;
    // The handles go with the context, so the second round begins at "000" again and needs its own
    // Preload.
    Window::LoseGraphicsContext();
  }
}

}  // namespace
}  // namespace Corvana::Engine
