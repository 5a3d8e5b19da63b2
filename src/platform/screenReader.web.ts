/** Browsers keep it to themselves. */
export const useScreenReader = (): boolean => false;
