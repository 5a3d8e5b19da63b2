export const workTexts = {
  photo: 'Photo',
  photoBy: 'Photo by {{names}}',
  lovedByProfile: 'Loved by {{fullName}}',
} as const;
