const PREFIX_WEIGHT = 0.1;
const LONGEST_PREFIX = 4;

/** How alike two texts are, from 0 to 1. Case counts. It forgives slips in names, the least at their beginning. */
export function jaroWinklerDistance(a: string, b: string): number {
  const similarity = getJaroSimilarity(a, b);
  let prefix = 0;
  while (prefix < LONGEST_PREFIX && prefix < a.length && a[prefix] === b[prefix]) prefix += 1;
  return similarity + prefix * PREFIX_WEIGHT * (1 - similarity);
}

function getJaroSimilarity(a: string, b: string): number {
  if (a === b) return 1;
  const reach = Math.max(0, Math.floor(Math.max(a.length, b.length) / 2) - 1);
  const matchesOfA: string[] = [];
  const isTaken: boolean[] = [];

  for (let index = 0; index < a.length; index += 1) {
    const end = Math.min(b.length, index + reach + 1);
    for (let other = Math.max(0, index - reach); other < end; other += 1) {
      if (isTaken[other] || a[index] !== b[other]) continue;
      isTaken[other] = true;
      matchesOfA.push(a[index]!);
      break;
    }
  }
  const { length } = matchesOfA;
  if (length === 0) return 0;

  const misplaced = b
    .split('')
    .filter((_, index) => isTaken[index])
    .filter((character, index) => character !== matchesOfA[index]);
  return (length / a.length + length / b.length + (length - misplaced.length / 2) / length) / 3;
}
