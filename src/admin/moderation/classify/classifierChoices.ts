import { AI_GENRE, getApprovedGenreOptions } from '@/core/vocabulary/genres';

const PHRASES: Readonly<Record<string, string>> = {
  'Visual Art': 'Visual Art',
  Nature: 'Nature and landscape photography',
};

/** What staff asked last, of any work, for as long as the app runs. */
export const lastChoicesRef = { current: '' };

/** One phrase for each genre, unless staff wrote choices of their own. */
export function getDefaultChoices(): string {
  if (lastChoicesRef.current) return lastChoicesRef.current;
  return getApprovedGenreOptions()
    .filter(({ value }) => value !== AI_GENRE)
    .map(({ label }) => (Object.hasOwn(PHRASES, label) ? PHRASES[label] : `${label} genre photography`))
    .join('\n');
}

export function parseChoices(text: string): string[] {
  return text
    .split(/[\r\n]+/)
    .map((choice) => choice.trim())
    .filter(Boolean);
}
