// Several pop-ups may be due in one moment, such as the return from a level. All are open at once, and the back key
// closes them one by one; but each comes into sight only when none is in front of it any more.
#pragma once

#include <functional>

namespace Corvana::Casual {

void OpenInTurns(const std::function<void()>& openAll);

}  // namespace Corvana::Casual
