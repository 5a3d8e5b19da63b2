import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { InvariantError } from '@/core/errors';
import { runFollowUp } from '@/core/requests/refusals';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { Credit } from '@/domain/works/work';
import { createSuggestedWorkCredit, updateCombinedWorkCreditInfo } from '@/domain/works/workCreditApi';
import { DEFAULT_COPYRIGHT_HOLDER } from '@/domain/works/workCredits';
import { CreditFormDialog, type CreditFormResult } from '@/features/add-work/CreditFormDialog';
import { getEditWorkRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { tellFailure } from '@/ui/dialogs/tellFailure';

import { useRemoveCredit } from './useRemoveCredit';

interface EditCreditInputs {
  readonly workSlug: string;
  /** Whom to ask about a credit that could not be requested. */
  readonly contactPerson?: string | null;
}

interface EditedCredit {
  readonly credit: Credit;
  /** Runs once the credit has changed. */
  readonly followUp: () => unknown;
}

/** What can be done with the credits of a work. The caller draws `creditModal`. */
export function useEditCreditCallbacks({ workSlug, contactPerson }: EditCreditInputs) {
  const apiClient = useApiClient();
  const router = useRouter();
  const session = useSession();
  const onRemoveCredit = useRemoveCredit(workSlug);
  const [editing, setEditing] = useState<EditedCredit | null>(null);
  const [saveState, submit, { reset }] = useSubmitRequest();

  const contactName = contactPerson || 'support';

  const save = (values: CreditFormResult) =>
    submit(async () => {
      const { credit, followUp } = requireCredit(editing);
      const { id, status } = credit;
      await updateCombinedWorkCreditInfo(apiClient, workSlug, credit, { id, status, ...values });
      await runFollowUp(followUp);
    });

  const onSuggestCredit = async ({ id, defaultSpecialtyName }: Profile): Promise<Credit | undefined> => {
    try {
      return await createSuggestedWorkCredit(apiClient, {
        workSlug,
        creditedProfileId: id,
        specialtyNames: [defaultSpecialtyName],
        copyrightHolder: DEFAULT_COPYRIGHT_HOLDER,
        coord: null,
      });
    } catch (error) {
      tellFailure(error, t('unableToRequestCredit', { name: contactName }));
      return undefined;
    }
  };

  const creditModal =
    editing && isLoggedIn(session) ? (
      <CreditFormDialog
        addingNew={null}
        editorSession={session}
        forProfile={editing.credit.creditedProfile}
        onAddNewCredit={() => {
          router.navigate(getEditWorkRoute({ workSlug }));
          showActionFeedback({ type: 'info', message: t('enterNameOfPersonToCredit') });
        }}
        onDismiss={() => {
          setEditing(null);
          reset();
        }}
        onSubmit={save}
        saveState={saveState}
        selectedCoord={null}
        selectedCredit={editing.credit}
      />
    ) : null;

  return {
    onRemoveCredit,
    onEditCredit: (credit: Credit, followUp: EditedCredit['followUp']) => setEditing({ credit, followUp }),
    onSuggestCredit,
    creditModal,
  };
}

function requireCredit(editing: EditedCredit | null): EditedCredit {
  if (!editing) throw new InvariantError('Missing editing credit');
  return editing;
}
