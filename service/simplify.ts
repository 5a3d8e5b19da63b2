import { removeDiacritics } from '@/core/texts/removeDiacritics';

/** How searches compare names: "Łucja Sørli" is found by "lucja sorli". */
export const simplify = (text: string) => removeDiacritics(text).toLowerCase().trim();
