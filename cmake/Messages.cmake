# The classes of the game's protocol-buffers message, for whoever links user-action-event.
find_package(Protobuf REQUIRED)
protobuf_generate_cpp(sources headers src/platform/analytics/UserActionEvent.proto)
add_library(user-action-event STATIC ${sources})
target_compile_options(user-action-event PRIVATE -w)  # generated code
target_include_directories(user-action-event SYSTEM PUBLIC ${CMAKE_CURRENT_BINARY_DIR})
target_link_libraries(user-action-event PUBLIC protobuf::libprotobuf)
