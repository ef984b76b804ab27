// What whoever runs the game writes into "config" in the services' folder goes to all players. So a program looks at it
// first, while the services go on: a copy that passes is in force from then on, and one that doesn't changes nothing.
#pragma once

#include <sys/types.h>

#include <chrono>
#include <string>
#include <vector>

namespace Corvana::Services {

class Corrections {
 public:
  // The check is a program with its first arguments; the folder to look at comes last. It says on its error stream what
  // is wrong, and fails then. Without one, all that is written holds at once. What was written before is looked at now.
  Corrections(const std::string& servicesFolder, std::vector<std::string> check);

  const std::string& FolderInForce() const { return check.empty() ? written : inForce; }
  void Update();  // to be called often

 private:
  void BeginCheck();
  void EndCheck(int status);

  const std::vector<std::string> check;
  const std::string written, checked, inForce;  // folders
  std::string seen, looked;  // the state of all written files: at the last look, and at the last check
  std::chrono::steady_clock::time_point nextLook;
  pid_t process = 0;  // of the running check
};

}  // namespace Corvana::Services
