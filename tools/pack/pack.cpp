// Writes the game's bundles: pack SOURCE ASSETS CACHE VERSION
#include <iostream>

#include "Packer.h"

// Five counts the program's own name. Mistakes in the content come back as a list and are all
// printed; what makes packing impossible arrives as an exception. Both end with 1, so that a build
// can stop.
int main(int count, char** arguments) {
  if (count != 5) {
    std::cerr << "pack SOURCE ASSETS CACHE VERSION: writes the bundles of all content below SOURCE/FEATURE/content/ "
                 "into ASSETS; "
                 "CACHE keeps what the next run of this VERSION of the tools can use again\n";
    return 1;
  }
  try {
    const Corvana::Pack::PackResult result =
        Corvana::Pack::PackAll({arguments[1], arguments[2], arguments[3], arguments[4]});
    for (const std::string& error : result.errors) std::cerr << error << "\n";
    return result.errors.empty() ? 0 : 1;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
