import { InvariantError } from '@/core/errors';
import type { Profile } from '@/domain/profile/profile';
import type { Credit, Work } from '@/domain/works/work';
import type { CreditedProfileInfo } from '@/domain/works/workCredits';

import { isTempCreditId } from './tempWork';
import { getCreditFromWorkItem, getCurrentWork, updateWorkItem, updateWorkItemWork } from './workItems';
import type { CreditUpdate, EditableWorkSetItem, TempWork, WorkInfo, WorkSetState } from './workSet';
import type { WorkItemEditAction } from './workSetActions';

/** The set after the member, or the service, said something new about one item's work. */
export function editWorkItem(
  state: WorkSetState,
  item: EditableWorkSetItem,
  action: WorkItemEditAction,
): WorkSetState {
  switch (action.type) {
    case 'WORK_INFO_UPDATED':
      return updateWorkItem(state, updateInfo(item, action.info));
    case 'WORK_METADATA_UPDATED':
      // It may come late: the item failed meanwhile.
      if (item.status !== 'synced') return state;
      return updateWorkItem(state, { ...item, workMetadata: action.workMetadata });
    case 'CREDIT_ADDED': {
      if (item.status === 'synced' && isTempCreditId(action.credit.id)) {
        throw new InvariantError('No temp credits allowed on synced work');
      }
      // It takes the place of the credit that the person had asked for, and of itself: it may have been found here before.
      const isOther = ({ id, creditedProfile, status }: Credit) =>
        id !== action.credit.id &&
        (status === 'approved' || creditedProfile.id !== action.credit.creditedProfile.id);
      return updateWorkItem(
        state,
        updateCredits(item, (credits) => [...credits.filter(isOther), action.credit]),
      );
    }
    case 'CREDIT_UPDATED':
      return updateCredit(state, item, action.creditUpdate);
    case 'CREDIT_REMOVED':
      return updateWorkItem(
        state,
        updateCredits(item, (credits) => credits.filter(({ id }) => id !== action.creditId)),
      );
  }
}

function updateInfo(item: EditableWorkSetItem, info: WorkInfo): EditableWorkSetItem {
  const update = <TWork extends Work | TempWork>(work: TWork): TWork => ({ ...work, ...info });
  return updateWorkItemWork(item, update, update);
}

function updateCredits(
  item: EditableWorkSetItem,
  getCredits: (credits: readonly Credit[]) => readonly Credit[],
): EditableWorkSetItem {
  const update = <TWork extends Work | TempWork>(work: TWork): TWork => ({
    ...work,
    credits: getCredits(work.credits),
  });
  return updateWorkItemWork(item, update, update);
}

function updateCredit(
  state: WorkSetState,
  item: EditableWorkSetItem,
  { creditedProfileInfo, ...changes }: CreditUpdate,
): WorkSetState {
  if (item.status === 'synced' && isTempCreditId(changes.id)) {
    throw new InvariantError('no temp credits allowed on synced work');
  }
  const updateOne = (credit: Credit) => (credit.id === changes.id ? { ...credit, ...changes } : credit);
  const updated = updateWorkItem(
    state,
    updateCredits(item, (credits) => credits.map(updateOne)),
  );
  if (!creditedProfileInfo) return updated;

  const credit = getCreditFromWorkItem(item, changes.id);
  if (!credit) throw new InvariantError('missing credit when updating profile info');
  return updatePerson(updated, credit.creditedProfile.id, creditedProfileInfo);
}

/** A person has one name, wherever in the set they are credited. */
function updatePerson(state: WorkSetState, profileId: number, info: CreditedProfileInfo): WorkSetState {
  const updateProfile = (profile: Profile): Profile =>
    profile.id === profileId ? { ...profile, ...info, agencies: info.agencies ?? undefined } : profile;
  const isOfPerson = ({ creditedProfile }: Credit) => creditedProfile.id === profileId;
  const updateOne = (credit: Credit) =>
    isOfPerson(credit) ? { ...credit, creditedProfile: updateProfile(credit.creditedProfile) } : credit;

  const credited = Object.values(state.itemsById)
    .filter((item) => getCurrentWork(item).credits.some(isOfPerson))
    .map((item) => updateCredits(item, (credits) => credits.map(updateOne)));
  return {
    ...credited.reduce(updateWorkItem, state),
    forProfile: updateProfile(state.forProfile),
    collabs: state.collabs.some(({ profile }) => profile.id === profileId)
      ? state.collabs.map((collab) => ({ ...collab, profile: updateProfile(collab.profile) }))
      : state.collabs,
  };
}
