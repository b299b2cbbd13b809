// Read by the sanitisers at start. The software graphics driver and the font and audio systems keep some memory
// until the process ends; that is theirs to mend.
extern "C" const char* __lsan_default_suppressions() {
    return "leak:libEGL\n"
           "leak:libGLESv2\n"
           "leak:libgallium\n"
           "leak:swrast_dri\n"
           "leak:libLLVM\n"
           "leak:libfontconfig\n"
           "leak:libdbus\n"
           "leak:libpulse\n"
           "leak:libasound\n";
}

extern "C" const char* __lsan_default_options() {
    return "print_suppressions=0";
}
