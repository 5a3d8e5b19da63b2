import isDeepEqual from 'fast-deep-equal';

import type { LoggedInSession } from '@/core/session/session';
import { getInstagramUsername } from '@/domain/links/contactLinks';
import { isRep } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import type { Credit } from '@/domain/works/work';
import {
  type CreditedProfileInfo,
  DEFAULT_COPYRIGHT_HOLDER,
  type EditableCreditInfo,
  getCreditedProfileInfo,
  isCreditedProfileEditable,
} from '@/domain/works/workCredits';

/** Somebody who has no profile yet. */
export interface NewPerson {
  readonly fullName: string;
  readonly instagramUrl: string | null;
}

export type CreditedPerson = Profile | NewPerson;

export function hasProfile(person: CreditedPerson | null): person is Profile {
  return person !== null && 'id' in person;
}

/** What the member decided about one credit. */
export interface CreditFormResult extends EditableCreditInfo {
  /** Null where the person's own data stay as they are. */
  readonly creditedProfileInfo: CreditedProfileInfo | null;
}

/** An emptied text field holds null. */
export interface CreditFormValues {
  readonly fullName: string | null;
  readonly agencies: readonly Profile[] | null;
  readonly instagramUrl: string | null;
  readonly copyrightHolder: boolean;
}

export function getFirstCreditFormValues(
  person: CreditedPerson | null,
  credit: Credit | null,
): CreditFormValues {
  return {
    fullName: person?.fullName ?? '',
    agencies: getAgencies(person),
    instagramUrl: person?.instagramUrl ? getInstagramUsername(person.instagramUrl) : '',
    copyrightHolder: credit?.copyrightHolder ?? DEFAULT_COPYRIGHT_HOLDER,
  };
}

function getAgencies(person: CreditedPerson | null): readonly Profile[] {
  return (hasProfile(person) && person.agencies) || [];
}

/** Agencies are asked for with models, and with whoever has one. */
export const isAgencyAsked = (person: CreditedPerson | null, specialtyNames: readonly string[]): boolean =>
  specialtyNames.includes('Model') || getAgencies(person).length > 0;

interface CreditFormRightsParams {
  readonly editorSession: LoggedInSession;
  readonly forProfile: Profile;
  readonly addingNew: NewPerson | null;
  readonly selectedCredit: Credit | null;
}

/** What the member may change besides the contributions. */
export function getCreditFormRights(params: CreditFormRightsParams) {
  const { editorSession, forProfile, addingNew, selectedCredit } = params;
  if (addingNew || !selectedCredit) return { canEditPerson: true, canSetCopyright: true };

  const { creditedProfile, canEditWork } = selectedCredit;
  const isOwn = creditedProfile.id === editorSession.profile.id || isRep(editorSession, creditedProfile);
  return {
    canEditPerson: isCreditedProfileEditable(creditedProfile, editorSession.profile.id, forProfile.id),
    canSetCopyright: !isOwn || canEditWork,
  };
}

/** The name of another person, as far as it is written: the old one, a little changed, is none. */
export function getOtherName(typedName: string, oldName: string): string {
  const [typed, old] = [typedName, oldName].map((name) => name.trim().toLowerCase()) as [string, string];
  return typed.includes(old) || old.includes(typed) ? '' : typedName;
}

/** The person as entered; null when that is what the profile says already. */
export function getChangedPerson(
  { fullName, agencies, instagramUrl }: CreditFormValues,
  person: CreditedPerson | null,
): CreditedProfileInfo | null {
  const options = { normalizeInstagram: true };
  const entered = getCreditedProfileInfo(
    { fullName: fullName ?? '', agencies: agencies ?? [], instagramUrl: instagramUrl?.trim() || null },
    options,
  );
  const isUnchanged = hasProfile(person) && isDeepEqual(entered, getCreditedProfileInfo(person, options));
  return isUnchanged ? null : entered;
}
