export const notificationsTexts = {} as const;
