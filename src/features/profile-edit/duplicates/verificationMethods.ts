import type { LoggedInSession } from '@/core/session/session';
import type { ProfileDupe } from '@/features/profile/profileDupe';

/** Ways to show that a profile is the member's own. */
type VerificationMethod = 'email' | 'facebook' | 'apple' | 'google' | 'instagram';

/** By the duplicates' slugs, in their order. What needs no proof has no entry. */
export type VerificationMethods = ReadonlyMap<string, readonly VerificationMethod[]>;

const providers = ['facebook', 'apple', 'google'] as const;

export function getVerificationMethods(
  viewerSession: LoggedInSession,
  dupes: readonly ProfileDupe[],
): VerificationMethods {
  return new Map(
    dupes.flatMap((dupe) => {
      const methods = getMethods(viewerSession, dupe);
      return methods ? [[dupe.profile.slug, methods] as const] : [];
    }),
  );
}

function getMethods({ account, detail }: LoggedInSession, dupe: ProfileDupe): VerificationMethod[] | null {
  const { reasonsCantBeMerged, loginMethods, profile } = dupe;
  const isOwnershipAsked = reasonsCantBeMerged.includes('ownershipVerificationRequired');
  if (!isOwnershipAsked && !reasonsCantBeMerged.includes('missingIdentityVerification')) return null;

  // Only an account that the duplicate uses as well shows whose it is; for an identity any will do.
  const open = providers.filter(
    (provider) => !account[`${provider}Authorized`] && (!isOwnershipAsked || loginMethods[provider]),
  );
  const { instagram, instagramVerified } = detail.contact ?? {};
  const isSameInstagram = Boolean(profile.instagramUrl) && profile.instagramUrl === instagram;
  return [
    ...(isOwnershipAsked ? (['email'] as const) : []),
    ...open,
    ...(isSameInstagram && !instagramVerified ? (['instagram'] as const) : []),
  ];
}

/** Which accounts elsewhere would do as a proof. */
export const getAppMethods = (methodsBySlug: VerificationMethods) =>
  [...methodsBySlug.values()].flat().filter((method) => method !== 'email');

export const hasEmailMethod = (methodsBySlug: VerificationMethods) =>
  [...methodsBySlug.values()].some((methods) => methods.includes('email'));
