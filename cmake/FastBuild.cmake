# What keeps the build quick: the compiler cache, the linker, precompiled headers and unity builds.
#
#   add_sources(TARGET [TESTS] FILE...)   gives a target its sources, in batches and with a precompiled header
#
# The sources of one folder are compiled together, so the file-local names of a folder must differ from each other.
# -DUNITY=OFF compiles each source alone: for an editor's index, or to find an include that a neighbour supplied.
option(UNITY "Compile the sources of a folder in batches" ON)

# For what is slow to make and the same in every build folder.
if(DEFINED ENV{XDG_CACHE_HOME})
  set(CACHE_FOLDER $ENV{XDG_CACHE_HOME}/heartline CACHE PATH "What all build folders share")
else()
  set(CACHE_FOLDER $ENV{HOME}/.cache/heartline CACHE PATH "What all build folders share")
endif()

find_program(CCACHE ccache)
if(CCACHE)
  # Paths are made relative, so that work trees share their results. The sloppiness is what precompiled headers need.
  set(CMAKE_CXX_COMPILER_LAUNCHER env CCACHE_BASEDIR=${CMAKE_SOURCE_DIR} CCACHE_NOHASHDIR=1 CCACHE_DEPEND=1
    CCACHE_INODECACHE=1 CCACHE_SLOPPINESS=pch_defines,time_macros ${CCACHE})
  add_compile_options(-fpch-preprocess)
endif()

find_program(LLD ld.lld)
if(LLD)
  add_link_options(-fuse-ld=lld)
endif()

if(UNITY)
  add_compile_options(-Wno-subobject-linkage)  # g++ takes every source of a batch for a header
endif()

# Only headers that never change: one of ours here would have everything compiled again whenever it does.
set(STANDARD_HEADERS algorithm any array atomic charconv chrono cmath concepts coroutine cstdint cstdlib cstring deque
  exception filesystem fstream functional limits map memory mutex numeric optional set span sstream stdexcept string
  string_view typeindex unordered_map unordered_set utility variant vector)
list(TRANSFORM STANDARD_HEADERS REPLACE "(.+)" "<\\1>")
set(TEST_OPTIONS -O0)  # a test spends its time in the game's code, and is compiled in a third of the time this way

file(CONFIGURE OUTPUT ${CMAKE_BINARY_DIR}/unity/empty.cpp CONTENT "")
foreach(target precompiled precompiled-for-tests)
  add_library(${target} OBJECT ${CMAKE_BINARY_DIR}/unity/empty.cpp)
  target_link_libraries(${target} PRIVATE PkgConfig::LIBRARIES)
  target_precompile_headers(${target} PRIVATE ${STANDARD_HEADERS})
endforeach()
target_precompile_headers(precompiled-for-tests PRIVATE <gtest/gtest.h>)
target_link_libraries(precompiled-for-tests PRIVATE GTest::gtest)
target_compile_options(precompiled-for-tests PRIVATE ${TEST_OPTIONS})

# Too many files for one batch are halved by the next digit of their names' hashes. So a new file changes its own
# batch and no other.
function(add_batches target name limit digit)
  list(LENGTH ARGN count)
  if(count GREATER limit)
    set(low "")
    set(high "")
    foreach(file ${ARGN})
      string(MD5 hash ${file})
      string(SUBSTRING ${hash} ${digit} 1 value)
      if(value MATCHES "[0-7]")
        list(APPEND low ${file})
      else()
        list(APPEND high ${file})
      endif()
    endforeach()
    math(EXPR digit "${digit} + 1")
    add_batches(${target} ${name}0 ${limit} ${digit} ${low})
    add_batches(${target} ${name}1 ${limit} ${digit} ${high})
  elseif(count GREATER 0)
    list(TRANSFORM ARGN REPLACE "(.+)" "#include \"\\1\"\n" OUTPUT_VARIABLE lines)
    list(JOIN lines "" text)
    set(batch ${CMAKE_BINARY_DIR}/unity/${target}/${name}.cpp)
    file(CONFIGURE OUTPUT ${batch} CONTENT "${text}" @ONLY)
    target_sources(${target} PRIVATE ${batch})
  endif()
endfunction()

function(add_sources target)
  cmake_parse_arguments(PARSE_ARGV 1 given TESTS "" "")
  target_include_directories(${target} PRIVATE ${CMAKE_SOURCE_DIR}/src ${CMAKE_SOURCE_DIR})
  target_link_libraries(${target} PUBLIC PkgConfig::LIBRARIES)
  if(given_TESTS)
    set(limit 6)
    target_link_libraries(${target} PUBLIC GTest::gtest)
    target_compile_options(${target} PRIVATE ${TEST_OPTIONS})
    target_precompile_headers(${target} REUSE_FROM precompiled-for-tests)
  else()
    set(limit 10)
    target_precompile_headers(${target} REUSE_FROM precompiled)
  endif()
  if(NOT UNITY)
    target_sources(${target} PRIVATE ${given_UNPARSED_ARGUMENTS})
    return()
  endif()

  set(folders "")
  foreach(file ${given_UNPARSED_ARGUMENTS})
    get_filename_component(file ${file} ABSOLUTE)
    file(RELATIVE_PATH file ${CMAKE_SOURCE_DIR} ${file})  # the same text in every work tree
    get_filename_component(folder ${file} DIRECTORY)
    string(REPLACE / - folder ${folder})
    list(APPEND folders ${folder})
    list(APPEND files_of_${folder} ${file})
  endforeach()
  list(REMOVE_DUPLICATES folders)
  foreach(folder ${folders})
    add_batches(${target} ${folder}- ${limit} 0 ${files_of_${folder}})
  endforeach()
endfunction()
