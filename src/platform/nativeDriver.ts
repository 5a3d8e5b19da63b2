/** For `Animated` calls: animations run on the phone's own driver. */
export const USE_NATIVE_DRIVER_IN_USE: boolean = true;
