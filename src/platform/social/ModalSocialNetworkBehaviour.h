#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/text/Label.h"
#include "online/social/ProfilePictureBehaviour.h"
#include "platform/SystemScreen.h"

namespace Corvana::Casual {

// The stand-in social network's login: whoever is tapped is logged in.
class ModalSocialNetworkBehaviour : public SystemScreen {
 public:
  static void Open(std::function<void(const std::string& personId)> onAnswered);  // empty: the player cancelled

  void OnClickPerson(int index);
  void OnClickButtonClose() { Answer(""); }
  static void Describe(Binder& b);

 private:
  struct Person {  // by StandInPeople.h
    Ref<Label> name;
    Ref<ProfilePictureBehaviour> picture;
    static void Describe(Binder& b);
  };
  void Answer(const std::string& personId);

  std::vector<Person> people;
  std::function<void(const std::string&)> onAnswered;
};

}  // namespace Corvana::Casual
