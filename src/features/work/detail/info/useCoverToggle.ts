import type { Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { useWorkCoverEdit } from '@/member/staff/useWorkCoverEdit';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

/** Makes a work one of its magazine's covers, or takes it out of them, and says so. */
export function useCoverToggle(session: Session, work: Work) {
  const { canEditCover, isCover, onAddCover, onRemoveCover } = useWorkCoverEdit(session, work);
  const toggleCover = async () => {
    const isChanged = await (isCover ? onRemoveCover : onAddCover)?.();
    if (isChanged) showActionFeedback({ type: 'info', message: t(isCover ? 'coverRemoved' : 'coverAdded') });
  };
  return { canEditCover, isCover, toggleCover };
}
