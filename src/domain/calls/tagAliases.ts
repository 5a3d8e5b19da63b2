/** Other spellings of genres and call tags, with what they stand for. */
export const TAG_ALIASES: { readonly [spelling: string]: string } = {
  web: 'web',
  webitorial: 'web',
  vododozovez: 'web',
  webeditorial: 'web',
  webeditorials: 'web',
  open: 'open-theme',
  art: 'fine-art',
  fineart: 'fine-art',
  glam: 'glamour',
  glamor: 'glamour',
};
