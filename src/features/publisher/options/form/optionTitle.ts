import { jaroWinklerDistance } from '@/domain/profile/jaroWinklerDistance';

const PROMISE = 'guaranteed';
const MISSPELT_PROMISES = ['guarantee', 'gurantee', 'gaurantee'];

/** An option has a title, and the title promises nobody that their work is accepted. */
export function validateTitle(title: string): boolean {
  if (!title) return false;
  const isPromise = (word: string) => jaroWinklerDistance(word, PROMISE) > 0.9;
  const lowerCase = title.toLowerCase();
  return !title.split(' ').some(isPromise) && !MISSPELT_PROMISES.some((word) => lowerCase.includes(word));
}
