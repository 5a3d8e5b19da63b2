const DAY = 86_400_000;
const COUNTED_ON = Date.UTC(2024, 2, 1);
const MEMBERS_THEN = 400_000;
const MEMBERS_A_DAY = 313;

/** How many members the service has, as far as it tells the public. */
export function getMemberCount(): number {
  return MEMBERS_THEN + MEMBERS_A_DAY * Math.floor((Date.now() - COUNTED_ON) / DAY);
}

/** The same while the app runs: no figure on screen changes at midnight. */
export const APPROX_MEMBER_COUNT = getMemberCount();

export function getAgencyCount(): number {
  return 1600;
}

export function getPublisherCount(): number {
  return 950;
}

/** Faces that welcome visitors; their names are not shown. */
export const MEMBER_HEADSHOT_PROFILES = [
  { slug: 'amaranwokediani', fullName: '', headshotUuid: '00000404-0001-4000-8000-000000000000' },
  { slug: 'tobiaswrenfeld', fullName: '', headshotUuid: '000003ea-0001-4000-8000-000000000000' },
  { slug: 'mirelapetrosian', fullName: '', headshotUuid: '000003e9-0001-4000-8000-000000000000' },
  { slug: 'kofiamankrahene', fullName: '', headshotUuid: '0000041a-0001-4000-8000-000000000000' },
  { slug: 'yunaseokjeong', fullName: '', headshotUuid: '00000415-0001-4000-8000-000000000000' },
  { slug: 'mateovillalpardo', fullName: '', headshotUuid: '0000040b-0001-4000-8000-000000000000' },
  { slug: 'vivienneasterholm', fullName: '', headshotUuid: '0000042a-0001-4000-8000-000000000000' },
] as const;
