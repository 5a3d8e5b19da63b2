export const callsTexts = {} as const;
