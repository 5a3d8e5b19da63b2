import type { StartSubmissionParams } from '@/domain/submissions/submission';

/** Where a visitor comes back to after the login, to go on with the submission. */
export function getStartSubmissionPath(
  { orgSlug, catSlug, pricingOptionId, isProOption, tzOffset, buttonUsed }: StartSubmissionParams,
  groupId: string | null,
): string {
  const query = [
    ['tzOffset', tzOffset],
    ['buttonUsed', buttonUsed ?? ''],
    ['groupId', groupId ?? ''],
    ...(pricingOptionId ? [['pricingOptionId', pricingOptionId] as const] : []),
    ...(isProOption ? [['isProOption', true] as const] : []),
  ] as const;
  // What links bring along must not add choices of its own.
  const pairs = query.map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `/${encodeURIComponent(orgSlug)}/submissions/${encodeURIComponent(catSlug)}/start?${pairs.join('&')}`;
}
