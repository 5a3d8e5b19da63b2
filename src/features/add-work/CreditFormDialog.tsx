import isDeepEqual from 'fast-deep-equal';
import { useState } from 'react';

import type { RequestState } from '@/core/requests/useRequestReducer';
import type { LoggedInSession } from '@/core/session/session';
import { useSessionActions } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { getLinkMarks } from '@/domain/links/contactLinks';
import type { Profile } from '@/domain/profile/profile';
import type { Credit } from '@/domain/works/work';
import { FormModal } from '@/ui/dialogs/FormModal';

import {
  type CreditFormResult,
  type CreditFormValues,
  getChangedPerson,
  getCreditFormRights,
  getFirstCreditFormValues,
  getOtherName,
  hasProfile,
  isAgencyAsked,
  type NewPerson,
} from './credits/creditForm';
import { CreditFormFields } from './credits/CreditFormFields';

export type { CreditFormResult };

interface CreditFormDialogProps {
  readonly editorSession: LoggedInSession;
  /** On whose behalf the member edits. */
  readonly forProfile: Profile;
  /** Somebody who has no profile yet. */
  readonly addingNew: NewPerson | null;
  readonly selectedCredit: Credit | null;
  /** Where on the photo the member wants to tag somebody. */
  readonly selectedCoord: Credit['coord'];
  readonly saveState: RequestState<unknown>;
  /** Gives the error when the credit could not be saved. */
  readonly onSubmit: (result: CreditFormResult) => Promise<Error | null>;
  readonly onDismiss: () => void;
  /** The member wants to credit somebody else instead, and may have written the name already. */
  readonly onAddNewCredit: (fullName: string) => void;
}

/** What a person did for a work, to change; and who they are, where nobody else can say it. */
export function CreditFormDialog(props: CreditFormDialogProps) {
  const { addingNew, selectedCredit, selectedCoord, saveState, onSubmit } = props;
  const person = addingNew ?? selectedCredit?.creditedProfile ?? null;
  const isUnclaimed = hasProfile(person) && person.securityLevel === UnclaimedLevel;
  const { refreshSession } = useSessionActions();
  const { canEditPerson, canSetCopyright } = getCreditFormRights(props);
  const [specialtyNames, setSpecialtyNames] = useState(selectedCredit?.specialtyNames ?? []);
  const [isDirty, setIsDirty] = useState(false);
  const [typedName, setTypedName] = useState(person?.fullName ?? '');
  const [nameQuestion, setNameQuestion] = useState<'asked' | 'answered' | null>(null);

  const followValues = ({ fullName }: CreditFormValues) => {
    const name = fullName ?? '';
    setTypedName(name);
    if (isUnclaimed && name !== person?.fullName) setNameQuestion((question) => question ?? 'asked');
    setIsDirty(true);
  };
  const changeSpecialties = (names: readonly string[]) => {
    if (isDeepEqual(names, specialtyNames)) return;
    setSpecialtyNames(names);
    setIsDirty(true);
  };

  const save = async (result: CreditFormResult) => {
    const failure = await onSubmit(result);
    // The member's own name stands elsewhere, too, and would go back with the next change of their profile.
    const isOwn = hasProfile(person) && !isUnclaimed;
    if (!failure && isOwn && result.creditedProfileInfo) void refreshSession();
    return failure;
  };

  const submit = (values: CreditFormValues) => {
    const marks = {
      fullName: canEditPerson && !values.fullName?.trim(),
      instagramUrl: canEditPerson && getLinkMarks({ instagram: values.instagramUrl }) !== null,
      specialtyNames: specialtyNames.length === 0,
    };
    if (Object.values(marks).includes(true)) return marks;

    // One may have been chosen while the person was still a model.
    const agencies = isAgencyAsked(person, specialtyNames) ? values.agencies : [];
    return save({
      creditedProfileInfo: canEditPerson ? getChangedPerson({ ...values, agencies }, person) : null,
      specialtyNames,
      copyrightHolder: values.copyrightHolder,
      coord: selectedCoord ?? selectedCredit?.coord ?? null,
    });
  };

  return (
    <FormModal<CreditFormValues>
      defaultValues={getFirstCreditFormValues(person, selectedCredit)}
      isDirty={isDirty}
      onChange={followValues}
      onClose={props.onDismiss}
      onSubmit={submit}
      submitLabel={t('save')}
      submitState={saveState}
      title={t(addingNew ? 'addCredit' : 'editCredit')}
    >
      <CreditFormFields
        canEditPerson={canEditPerson}
        canSetCopyright={canSetCopyright}
        forProfile={props.forProfile}
        isNameInQuestion={nameQuestion === 'asked'}
        onAddNewCredit={() => props.onAddNewCredit(getOtherName(typedName, person?.fullName ?? ''))}
        onChangeSpecialties={changeSpecialties}
        onConfirmName={() => setNameQuestion('answered')}
        person={person}
        specialtyNames={specialtyNames}
      />
    </FormModal>
  );
}
