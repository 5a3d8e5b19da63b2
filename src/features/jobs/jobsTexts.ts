export const jobsTexts = {} as const;
