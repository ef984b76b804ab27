// What a special's view does beside what every piece's view can do.
#pragma once

namespace Corvana::Casual {

class ISpecial {
 public:
  virtual ~ISpecial() = default;
  virtual void UnCube() = 0;  // pops out of the cube that it was
};

}  // namespace Corvana::Casual
