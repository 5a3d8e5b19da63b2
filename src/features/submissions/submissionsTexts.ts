export const submissionsTexts = {} as const;
