import type { Profile } from '@/domain/profile/profile';

/** How well a domain suits a member's work: higher ones are offered first. */
export function scoreDomain(domain: string, { defaultSpecialtyName }: Partial<Profile>): number {
  const specialty = (defaultSpecialtyName ?? '').toLowerCase();
  const has = (...endings: string[]) => endings.some((ending) => domain.includes(ending));
  const is = (...trades: string[]) => trades.some((trade) => specialty.includes(trade));
  const isPhotographic = is('photo', 'retouch');

  let score = 0;
  if (has('.com')) score += 10;
  if (isPhotographic && has('.photo')) score += 10;
  if ((isPhotographic && has('.gallery')) || has('.online')) score += 5;
  if (is('fashion', 'style') && has('.fashion', '.style')) score += 10;
  if (is('model') && has('.fashion')) score += 10;
  if (is('hair') && has('.style')) score += 10;
  if (is('artist', 'makeup', 'hair') && has('.art')) score += 10;
  if (has('-')) score -= 100; // nobody finds it by ear
  return score;
}
