/** Shows the path of the current screen where a browser has its address bar; a phone has none. */
export const showPageAddress: ((path: string) => void) | null = null;
