export const coverTexts = {
  coverImage: 'Cover Image',
  coverImageHint: 'Landscape orientation (wide) image. High resolution is best',
  coverNotCropped: 'Your cover is there, but not the part that you chose. Please try again.',
  cropCover: 'Choose the part that shows',
  removeCoverImage: 'Remove Cover Image',
  replaceCoverImage: 'Replace Cover Image',
  uploadCoverImage: 'Upload Cover Image',
} as const;
