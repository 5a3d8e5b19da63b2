import equal from 'fast-deep-equal';

import { createQueue } from '@/core/requests/createQueue';
import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { isLoggedIn, type Session } from '@/core/session/session';
import { isDesktopWeb, platformOS } from '@/core/settings/thisPlatform';
import { whenFirstScreenShown } from '@/core/start/firstScreen';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
// Named imports load at their first use: the library never does without a key.
import { identify, reset, start, track } from '@/platform/analytics';

export type EventProperties = { readonly [name: string]: string | number | boolean | null | undefined };

/** What analytics know about a member. */
export type TrackingUserData = ReturnType<typeof describeMember>;

/** Whom the client stands for; none before the first start and after a member has gone. */
let member: { id: number | null; userData: TrackingUserData | undefined } | undefined;

// Starts, events and resets keep their order, so that no event is counted for the next member.
const inOrder = createQueue();

/**
 * Makes the client stand for the session's member, then runs `send`, before anything may change the member again. Gives
 * false when nothing can be logged.
 */
export async function initAmplitude(
  session: Session,
  key: string | null | undefined,
  send?: () => void,
): Promise<boolean> {
  if (!key) return false;

  return inOrder(async () => {
    if (!(await startClient(session, key))) return false;
    send?.();
    return true;
  });
}

export async function clearAmplitude(): Promise<void> {
  await inOrder(() => {
    if (!member) return;
    member = undefined;
    reset();
  }).catch((error: unknown) => console.log('Failed to clear Amplitude', error));
}

export function logEvent(name: string, properties?: EventProperties) {
  track(name, properties);
}

export function setUserProperties(properties: EventProperties) {
  identify(properties);
}

interface Revenue {
  readonly productId: string;
  readonly amountPaid: number;
  readonly quantity: number;
  readonly revenueType: string;
}

/** The phone takes no payments: a revenue record here is a sign that something is wrong. */
export function logRevenue(revenue: Revenue) {
  console.warn('Revenue is not logged on this platform', revenue);
}

export function getTrackingUserData(
  profile: Profile | null | undefined,
  detail: ProfileDetail | null | undefined,
): TrackingUserData | undefined {
  return profile ? describeMember(profile, detail) : undefined;
}

// The second analytics service has no client on the phone.
export function initPosthog(_session: Session) {}
export function clearPosthog() {}

function describeMember(profile: Profile, detail: ProfileDetail | null | undefined) {
  const org = detail ? getDefaultOrgForRep(detail) : null;
  return {
    name: profile.fullName,
    slug: profile.slug,
    profileLevel: profile.profileLevel,
    specialtyName: profile.defaultSpecialtyName,
    securityLevel: profile.securityLevel,
    platformOs: platformOS,
    isDesktop: isDesktopWeb(),
    isOrgRep: Boolean(detail?.managedReps?.length),
    orgType: org?.organizationAccountType ?? null,
    orgLevel: org?.profileLevel ?? null,
  };
}

async function startClient(session: Session, key: string): Promise<boolean> {
  const { profile, detail } = isLoggedIn(session) ? session : {};
  const next = { id: profile?.id ?? null, userData: getTrackingUserData(profile, detail) };
  if (member && equal(member, next)) return true;

  try {
    await whenFirstScreenShown();
    await start(key, { userId: profile ? String(profile.id) : undefined, minIdLength: 1 });
    if (next.userData) identify(mapNullsToEmpty(next.userData));
    member = next;
    return true;
  } catch (error) {
    member = undefined; // the next event tries again
    console.log('Failed to initialize Amplitude', error);
    return false;
  }
}

function mapNullsToEmpty(userData: TrackingUserData): EventProperties {
  return Object.fromEntries(Object.entries(userData).map(([name, value]) => [name, value ?? '']));
}
