#pragma once

#include <functional>
#include <string>

namespace Corvana::Casual {

// The social network. As it stands, nobody is logged in to it.
class IFacebookEngine {
 public:
  virtual ~IFacebookEngine() = default;
  virtual bool IsLoggedIn() const { return false; }
  virtual void GetFirstName(std::function<void(const std::string& name)> answer) { answer(""); }  // empty: it failed
};

}  // namespace Corvana::Casual
