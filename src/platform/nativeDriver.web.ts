export const USE_NATIVE_DRIVER_IN_USE: boolean = false;
