/** Cards of the sections that show many publishers in little room. */
export const SMALL_CALL_CARDS = {
  aspectRatio: 1.9,
  logoWidth: 90,
  logoHeight: 25,
  shadeOpacity: 0.5,
  horizontalAlign: 'center',
  showGenre: false,
} as const;
