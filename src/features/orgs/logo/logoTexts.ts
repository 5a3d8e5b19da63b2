export const logoTexts = {
  logo: 'Logo',
  logoFormatHint: 'Expected format: PNG with white foreground and transparent background',
  logoNotPng: 'Image must be a PNG file',
  logoNotTransparent: 'Image background must be transparent',
  logoTooDark: 'Image foreground is too dark',
  removeLogo: 'Remove Logo',
  replacePngLogo: 'Replace PNG Logo',
  uploadPngLogo: 'Upload PNG Logo',
} as const;
