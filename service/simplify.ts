import { removeDiacritics } from '@/core/texts/removeDiacritics';

/** How searches compare names: "Łucja Sørli" is found by "lucja sorli". */
export const simplify = (text: string) => removeDiacritics(text).toLowerCase().trim();

/** The words of a search, each of which has to be found. Names from elsewhere are often copied with their "@". */
export const getSearchedWords = (search: string | null) =>
  simplify(search ?? '')
    .split(/[\s@]+/)
    .filter(Boolean);
