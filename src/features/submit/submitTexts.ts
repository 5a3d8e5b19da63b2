export const submitTexts = {} as const;
