#pragma once

#include "foundation/PersonBehaviour.h"

namespace Corvana::Casual {

// Shows on a <person> the one whom the player talked to last. Before the first match the template's own stays.
class CurrentMatchBehaviour : public StagioBaseComponent {
 public:
  void Update();
  static void Describe(Binder& b);

 private:
  Ref<PersonBehaviour> person;
};

}  // namespace Corvana::Casual
