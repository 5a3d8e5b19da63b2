import type { RequestState } from '@/core/requests/useRequestReducer';
import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/features/profile/profile';
import type { Credit } from '@/features/work/work';
import type { CreditedProfileInfo, EditableCreditInfo } from '@/features/work/workCredits';
import { PlaceholderSheet } from '@/ui/navigation/PlaceholderSheet';

/** What the member decided about one credit. */
export interface CreditFormResult extends EditableCreditInfo {
  /** Null where the person's own data stay as they are. */
  readonly creditedProfileInfo: CreditedProfileInfo | null;
}

export interface CreditFormDialogProps {
  readonly editorSession: LoggedInSession;
  readonly forProfile: Profile;
  /** Somebody who has no profile yet. */
  readonly addingNew: { readonly fullName: string; readonly instagramUrl: string | null } | null;
  readonly selectedCredit: Credit | null;
  readonly selectedCoord: Credit['coord'];
  readonly saveState: RequestState<unknown>;
  /** Gives the error when the credit could not be saved. */
  readonly onSubmit: (result: CreditFormResult) => Promise<Error | undefined>;
  readonly onDismiss: () => void;
  /** The member wants to credit somebody else instead. */
  readonly onAddNewCredit: () => void;
}

/** What a person did for a work, to change. */
export function CreditFormDialog({ onDismiss }: CreditFormDialogProps) {
  return (
    <PlaceholderSheet
      onClose={onDismiss}
      promise="Change what someone is credited for, and who holds the copyright."
      title="Edit credit"
    />
  );
}
