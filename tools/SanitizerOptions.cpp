// Linked into programs that are built with sanitisers.

extern "C" {

// The software graphics driver keeps some memory until the process ends; that is its own to mend.
const char* __lsan_default_suppressions() {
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

// Looking for leaks in the memory that libraries keep for each thread crashes now and then: its place is only guessed.
const char* __lsan_default_options() { return "print_suppressions=0:intercept_tls_get_addr=0"; }

// Libraries stay loaded to the end, or the leaks of the driver could no longer be told by its name.
int dlclose(void*) { return 0; }
}
