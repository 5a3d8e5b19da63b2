/** Letters that are no base letter with a mark, and the way they are typed without them. */
const SPELLINGS: Readonly<Record<string, string>> = {
  æ: 'ae',
  Æ: 'AE',
  đ: 'd',
  Đ: 'D',
  ð: 'd',
  Ð: 'D',
  ə: 'e',
  Ə: 'E',
  ħ: 'h',
  Ħ: 'H',
  ı: 'i',
  ł: 'l',
  Ł: 'L',
  œ: 'oe',
  Œ: 'OE',
  ø: 'o',
  Ø: 'O',
  ß: 'ss',
  ẞ: 'SS',
  þ: 'th',
  Þ: 'Th',
};

/** Marks that their letter has no character with: the second one of "ọ̀", or the dot that a lower-case "İ" keeps. */
const MARKS_APART = /[\u0300-\u036f]/g;

/** What keyboards write for the apostrophe of "O'Connor": curly, as a letter of its own, or an accent that stands alone. */
const APOSTROPHES = /[‘’ʻʼ`´]/g;

/** "Zoë Müller" gives "Zoe Muller". */
export function removeDiacritics(text: string): string {
  // Letter by letter: in some scripts the marks between the letters are vowels.
  return text
    .normalize('NFC')
    .replace(/[^\0-\x7f]/gu, (letter) => {
      const [base, ...marks] = letter.normalize('NFD');
      const plain = marks.length > 0 && marks.every((mark) => /\p{M}/u.test(mark)) ? base! : letter;
      return SPELLINGS[plain] ?? plain;
    })
    .replace(MARKS_APART, '')
    .replace(APOSTROPHES, "'");
}
