import isDeepEqual from 'fast-deep-equal';
import { useState } from 'react';

import { applyListChanges } from '@/core/requests/applyListChanges';
import { followStored } from '@/core/requests/followStored';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import type { Credit } from '@/domain/works/work';
import { getCreditedProfileInfo, getEditableCreditInfo } from '@/domain/works/workCredits';
import { dismissKeyboard } from '@/platform/keyboard';

import type { CreditUpdate } from '../set/workSet';
import type { CreditChanges } from './creditChanges';
import type { CreditFormResult, NewPerson } from './creditForm';

/** The credit form of a list: whose credit is open in it, and how its result is stored. */
export function useCreditForm(credits: readonly Credit[], { onAdd, onUpdate }: CreditChanges) {
  const [openedCredit, setOpenedCredit] = useState<Credit | null>(null);
  const [newPerson, setNewPerson] = useState<NewPerson | null>(null);
  const [saveState, save, { reset }] = useSubmitRequest();

  const presentCredit = openedCredit && findPresentCredit(credits, openedCredit);
  const isGone = openedCredit !== null && !presentCredit;
  const goneError = isGone ? new Error('This credit has been removed after saving') : null;

  const open = (credit: Credit | null, person: NewPerson | null) => {
    reset();
    setOpenedCredit(credit);
    setNewPerson(person);
  };

  const store = async (result: CreditFormResult) => {
    const { creditedProfileInfo, ...info } = result;
    if (openedCredit) await onUpdate?.(getUpdate(openedCredit, presentCredit ?? openedCredit, result));
    else if (creditedProfileInfo)
      await onAdd?.({ creditedProfile: creditedProfileInfo, status: 'approved', ...info });
  };

  return {
    isOpen: openedCredit !== null || newPerson !== null,
    /** As the form was filled from it. */
    selectedCredit: openedCredit,
    newPerson,
    saveState: goneError ? { ...saveState, error: goneError } : saveState,

    edit: (credit: Credit) => {
      dismissKeyboard();
      open(credit, null);
    },
    addNew: (fullName: string) => open(null, { fullName, instagramUrl: '' }),
    close: () => open(null, null),

    save: (result: CreditFormResult) => save(() => store(result)),
  };
}

/** A credit gets another id once its work is stored; the person stays the same. */
function findPresentCredit(credits: readonly Credit[], { id, creditedProfile }: Credit): Credit | undefined {
  return (
    credits.find((credit) => credit.id === id) ??
    credits.find((credit) => credit.creditedProfile.id === creditedProfile.id)
  );
}

/** What the form changed, laid over the credit as it is by now: somebody may have changed the rest elsewhere. */
function getUpdate(
  opened: Credit,
  present: Credit,
  { creditedProfileInfo, ...info }: CreditFormResult,
): CreditUpdate {
  const before = getEditableCreditInfo(opened);
  const stored = getEditableCreditInfo(present);
  const specialtyNames = isDeepEqual(before.specialtyNames, stored.specialtyNames)
    ? info.specialtyNames
    : applyListChanges(stored.specialtyNames, before.specialtyNames, info.specialtyNames);
  return {
    id: present.id,
    creditedProfileInfo:
      creditedProfileInfo && followStored(creditedProfileInfo, getPersonInfo(opened), getPersonInfo(present)),
    ...followStored(info, before, stored),
    specialtyNames,
  };
}

/** As the form gives it. */
const getPersonInfo = ({ creditedProfile }: Credit) =>
  getCreditedProfileInfo(creditedProfile, { normalizeInstagram: true });
