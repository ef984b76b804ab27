// Stands where a phone's social network would. Its login is a dialog with a few people (StandInPeople.h) to be, and
// lasts until the player logs out, also over a restart. Names and pictures come from the services.
#pragma once

#include "foundation/StagioBase.h"
#include "foundation/adapters/IFacebookEngine.h"

namespace Corvana::Casual {

class FacebookEngine : public StagioBase, public IFacebookEngine {
 public:
  void Login(const std::vector<std::string>& permissions, std::function<void()> onAnswered,
             bool withPublishPermissions) override;
  void Logout() override;
  bool IsLoggedIn() const override { return !UserId().empty(); }
  std::string UserId() const override;
  void GetName(std::function<void(const std::string& name)> answer) override;
};

}  // namespace Corvana::Casual
