import { removeDiacritics } from './removeDiacritics';

test.each([
  ['Zoë Ångström', 'Zoe Angstrom'],
  ['e\u0301', 'e'],
  ['Adébọ̀wálé', 'Adebowale'],
  ['Søren Łuk', 'Soren Luk'],
  ['Ǿ', 'O'],
  [
    'O’Neill O‘Neill OʼNeill Kahoʻolawe D`Angelo D´Angelo',
    "O'Neill O'Neill O'Neill Kaho'olawe D'Angelo D'Angelo",
  ],
  ['한국 हिन्दी 🎨', '한국 हिन्दी 🎨'],
])('%s without marks is %s', (text, plain) => {
  expect(removeDiacritics(text)).toBe(plain);
});
