#include "platform/social/ModalSocialNetworkBehaviour.h"

#include "platform/social/StandInPeople.h"

namespace Corvana::Casual {

COMPONENT(ModalSocialNetworkBehaviour)

void ModalSocialNetworkBehaviour::Person::Describe(Binder& b) { FIELDS(Person, name, picture); }

void ModalSocialNetworkBehaviour::Describe(Binder& b) {
  b.Field("person", &ModalSocialNetworkBehaviour::people);
  OPERATIONS(ModalSocialNetworkBehaviour, OnClickPerson, OnClickButtonClose);
}

void ModalSocialNetworkBehaviour::Open(std::function<void(const std::string&)> onAnswered) {
  auto& dialog = Make<ModalSocialNetworkBehaviour>("modalSocialNetwork");
  dialog.onAnswered = std::move(onAnswered);
  for (size_t i = 0; i < kStandInPeople.size(); ++i) {
    dialog.people.at(i).name->text = std::string(kStandInPeople.at(i).firstName);
    dialog.people.at(i).picture->Show(std::string(kStandInPeople.at(i).id));
  }
  dialog.popUp.Show([&dialog] { dialog.OnClickButtonClose(); });
}

void ModalSocialNetworkBehaviour::OnClickPerson(int index) {
  Answer(std::string(kStandInPeople.at(static_cast<size_t>(index)).id));
}

void ModalSocialNetworkBehaviour::Answer(const std::string& personId) {
  if (popUp.Hide()) onAnswered(personId);
}

}  // namespace Corvana::Casual
