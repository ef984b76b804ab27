/*
 * Holds the version as one text for the whole process, which SetAppVersion replaces.
 */
#include "engine/base/AppVersion.h"

namespace Corvana::Engine {
namespace {

std::string appVersion = "34.0";

}  // namespace

const std::string& AppVersion() { return appVersion; }
void SetAppVersion(std::string version) { appVersion = std::move(version); }

}  // namespace Corvana::Engine
