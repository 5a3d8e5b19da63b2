import type { LoggedInSession } from '@/core/session/session';
import { readTypedNumber } from '@/core/texts/strings';
import type { Profile, ProfileAccount, ProfileAdminInfo } from '@/domain/profile/profile';

/** What staff set on persons and organisations alike: texts where they typed, the record's own values elsewhere. */
export interface AdminFormValues
  extends
    Pick<ProfileAdminInfo, 'muted' | 'trustedCurator'>,
    Pick<Profile, 'profileLevel'>,
    Pick<ProfileAccount, 'notableStatus'> {
  readonly boost: number | string | null;
  readonly adminTags: readonly string[] | string | null;
  readonly slug: string | null;
  readonly securityLevel: number | string;
}

export function getAdminFormValues(
  { profile, account }: LoggedInSession,
  { muted, trustedCurator, boost, adminTags }: ProfileAdminInfo,
): AdminFormValues {
  const { slug, securityLevel, profileLevel } = profile;
  const { notableStatus } = account;
  return { muted, trustedCurator, boost, adminTags, slug, securityLevel, profileLevel, notableStatus };
}

/** What was changed, as the service takes it. A slug goes along only where it is a new one. */
export function readAdminFormValues<Values extends Partial<AdminFormValues>>(
  values: Values,
  currentSlug: string,
) {
  const { slug, boost, securityLevel, ...others } = values;
  const newSlug = slug?.trim();
  return {
    ...others,
    // A profile without any would be gone from all lists.
    ...(boost !== undefined && { boost: readTypedNumber(String(boost)) || 1 }),
    ...(securityLevel !== undefined && { securityLevel: Number(securityLevel) }),
    ...(newSlug && newSlug !== currentSlug && { slug: newSlug }),
  };
}
