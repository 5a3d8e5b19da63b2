import type { Random } from '../random';

const STARTS =
  'Al Bri Cal Dov El Fen Gal Hol Il Jor Kes Lin Mar Nev Or Pel Quil Ros Sel Tam Ul Ver Wil Yv Zor';
const MIDDLES = 'a e i o an ev il or av ind arr ost';
const ENDS = 'aine dale esque ette iera ombe onne orra ovane udra ynth isse';
const KINDS = ['', '', '', '', 'Magazine', 'Journal', 'Quarterly', 'Papers', 'Edition', 'Review'];

/** Names that nobody prints on a cover, each once. */
export function inventNames(count: number, r: Random): string[] {
  const [starts, middles, ends] = [STARTS, MIDDLES, ENDS].map((words) => words.split(' '));
  const names = new Map<string, string>();
  while (names.size < count) {
    const word = r.pick(starts!) + r.pick(middles!) + r.pick(ends!);
    if (!names.has(word)) names.set(word, `${word} ${r.pick(KINDS)}`.trim());
  }
  return [...names.values()];
}
