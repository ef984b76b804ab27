#include <gtest/gtest.h>

#include <functional>
#include <optional>
#include <string>

#include "engine/base/Observers.h"

namespace Corvana::Engine {

struct Listener : Observer {
  virtual void Hear(std::string& log) {
    log += name;
    if (act) act();
  }
  char name = '?';
  std::function<void()> act;
};

// While the list tells a, b and c something, b takes c out and puts d in. Who hears of it now, and who the next time?
template <class List>
std::string TellTwice() {
  List list;
  Listener a, b, c, d;
  a.name = 'a';
  b.name = 'b';
  c.name = 'c';
  d.name = 'd';
  for (Listener* one : {&a, &b, &c, &a}) list.Attach(*one);
  b.act = [&] {
    list.Detach(c);
    list.Attach(d);
  };
  std::string log;
  list.Raise(&Listener::Hear, std::ref(log));
  log += ' ';
  list.Raise(&Listener::Hear, std::ref(log));
  return log;
}

TEST(ObserversTest, EachKindOfListKeepsItsRule) {
  EXPECT_EQ(TellTwice<Observers<Listener>>(), "ab abd");
  EXPECT_EQ(TellTwice<CopiedObservers<Listener>>(), "abc abd");
  EXPECT_EQ(TellTwice<QueuedObservers<Listener>>(), "abc abd");
}

TEST(ObserversTest, WhoJoinsAndLeavesBeforeTheNextNotificationIsOut) {
  QueuedObservers<Listener> list;
  Listener a;
  list.Detach(a);
  list.Attach(a);
  std::string log;
  list.Raise(&Listener::Hear, std::ref(log));
  EXPECT_EQ(log, "");
}

TEST(ObserversTest, APlainObserverNeedNotDetachBeforeItGoes) {
  const auto check = [](auto list) {
    std::optional<Listener> listener(std::in_place);
    Listener first;
    first.name = 'a';
    first.act = [&] { listener.emplace(); };  // another one, in the same memory
    list.Attach(first);
    list.Attach(*listener);
    std::string log;
    list.Raise(&Listener::Hear, std::ref(log));
    EXPECT_EQ(log, "a");
    EXPECT_EQ(list.Count(), 1);
  };
  check(Observers<Listener>());
  check(CopiedObservers<Listener>());
  check(QueuedObservers<Listener>());
}

struct ObservingScreen : Trackable, Listener {
  using Trackable::Invalidate;
};

TEST(ObserversTest, ADestroyedComponentHearsNothing) {
  ObservingScreen screen;
  CopiedObservers<Listener> list;
  list.Attach(screen);
  screen.Invalidate();
  std::string log;
  list.RaiseNewestFirst(&Listener::Hear, std::ref(log));
  EXPECT_EQ(log, "");
}

TEST(ObserversTest, ADestroyedComponentTakesNoneAlongThatGetsItsMemory) {
  QueuedObservers<Listener> list;
  std::optional<ObservingScreen> screen(std::in_place);
  list.Attach(*screen);
  screen->Invalidate();
  list.Detach(*screen);
  list.Attach(screen.emplace());
  std::string log;
  list.Raise(&Listener::Hear, std::ref(log));
  EXPECT_EQ(log, "?");
}

}  // namespace Corvana::Engine
