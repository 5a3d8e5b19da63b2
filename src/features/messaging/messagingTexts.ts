export const messagingTexts = {} as const;
