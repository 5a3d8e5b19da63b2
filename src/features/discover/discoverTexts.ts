export const discoverTexts = {} as const;
