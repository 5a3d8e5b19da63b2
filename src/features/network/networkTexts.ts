export const networkTexts = {} as const;
