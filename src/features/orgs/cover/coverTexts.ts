export const coverTexts = {
  coverImage: 'Cover Image',
  coverImageHint: 'Landscape orientation (wide) image. High resolution is best',
  cropCover: 'Choose the part that shows',
  removeCoverImage: 'Remove Cover Image',
  replaceCoverImage: 'Replace Cover Image',
  uploadCoverImage: 'Upload Cover Image',
} as const;
