import type { ProfileRep } from '@/domain/profile/profile';

const LAST_POSITION = 999;
/** Beyond it, the city goes below the specialty. */
const LONGEST_INFO = 37;

/** The people whom an organisation shows, in its own order. */
export function getPublicReps(reps: readonly ProfileRep[]): ProfileRep[] {
  const getPosition = ({ displayPosition }: ProfileRep) => displayPosition || LAST_POSITION; // 0 is none
  return reps
    .filter(({ displayPublicly }) => displayPublicly)
    .sort(
      (a, b) => getPosition(a) - getPosition(b) || a.repProfile.fullName.localeCompare(b.repProfile.fullName),
    );
}

/** Whether level, specialty and city fit into one line. "basic" counts, though no badge says so. */
export function fitsIntoLine(parts: readonly (string | null)[]): boolean {
  return parts.reduce((length, part) => length + (part?.length ?? 0), 0) <= LONGEST_INFO;
}
