// The people who make levels.
#pragma once

#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "data/database/SqliteDatabase.h"
#include "data/levels/User.h"

namespace Corvana::Casual {

class UserStore {
 public:
  UserStore();  // with a handle of its own, which is closed between operations
  explicit UserStore(std::shared_ptr<SqliteDatabase> db) : db(std::move(db)) {}

  std::optional<User> Load(const std::string& name);
  std::optional<User> Load(const Engine::Guid& userGUID);
  std::vector<User> LoadUsers();  // by name
  void Save(const User& user);
  bool Exists(const User& user);

 private:
  std::shared_ptr<SqliteDatabase> db;
};

}  // namespace Corvana::Casual
