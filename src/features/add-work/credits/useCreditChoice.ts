import { useState } from 'react';

import type { Profile } from '@/domain/profile/profile';
import type { Credit } from '@/domain/works/work';
import { type AggregatedCredit, DEFAULT_COPYRIGHT_HOLDER } from '@/domain/works/workCredits';
import type { ProfileChoice } from '@/features/people/search/ProfileAutocomplete';

import type { useCreditForm } from './useCreditForm';
import type { useCreditRequests } from './useCreditRequests';

interface CreditChoiceParams {
  readonly credits: readonly Credit[];
  readonly form: ReturnType<typeof useCreditForm>;
  readonly requests: ReturnType<typeof useCreditRequests>;
  /** Credits can be moved to another point of the photo. */
  readonly canUpdate: boolean;
}

/** What follows when the member picks somebody, from the search or from the suggestions. */
export function useCreditChoice({ credits, form, requests, canUpdate }: CreditChoiceParams) {
  const [coord, setCoord] = useState<Credit['coord']>(null);
  const [alertedId, setAlertedId] = useState<number | null>(null);

  const closeAll = () => {
    setCoord(null);
    form.close();
    requests.clearFailure();
  };

  const choose = (choice: ProfileChoice) => {
    if (!('id' in choice)) {
      form.addNew(choice.fullName);
      return;
    }
    if (requests.adding.some(({ id }) => id === choice.id)) return;
    const credit = credits.find(({ creditedProfile }) => creditedProfile.id === choice.id);
    closeAll();
    if (credit?.status !== 'approved') {
      void requests.add({ ...createCredit(choice), coord }, { isChosen: true });
    } else if (coord && canUpdate) {
      void requests.update(credit, { coord });
    } else {
      setAlertedId(credit.id);
    }
  };

  const addSuggestion = ({ creditedProfile, specialtyNames, copyrightHolder }: AggregatedCredit) =>
    void requests.add(
      { ...createCredit(creditedProfile), specialtyNames, copyrightHolder },
      { isChosen: false },
    );

  return {
    /** The point of the photo where the next person is tagged. */
    coord,
    setCoord,
    /** Whom the member picked though they are credited already. */
    alertedId,
    endAlert: () => setAlertedId(null),
    choose,
    addSuggestion,
    closeAll,
  };
}

function createCredit(creditedProfile: Profile) {
  return {
    creditedProfile,
    specialtyNames: [creditedProfile.defaultSpecialtyName],
    copyrightHolder: DEFAULT_COPYRIGHT_HOLDER,
    coord: null,
    status: 'approved',
  } as const;
}
