import { InvariantError } from '@/core/errors';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';

import { ProfileBlockDialog } from './ProfileBlockDialog';
import { RepBlockModal } from './RepBlockModal';
import { WorkBlockDialog } from './WorkBlockDialog';

type BlockContent =
  | {
      readonly type: 'work';
      readonly work: Work;
      /** Where the work was opened from. */
      readonly collectionId: string | null;
    }
  | {
      readonly type: 'profile';
      readonly profile: Profile;
      /** Loads again what the caller shows. */
      readonly onRefresh: () => unknown;
    };

interface ContentBlockModalProps {
  readonly content: BlockContent;
  readonly onClose: () => void;
}

/** Blocks a photo or a profile, or takes that back. */
export function ContentBlockModal({ content, onClose }: ContentBlockModalProps) {
  const session = useLoggedInSession();
  if (content.type === 'work') {
    return <WorkBlockDialog collectionId={content.collectionId} onClose={onClose} work={content.work} />;
  }
  if (!content.profile) throw new InvariantError('Missing profile');
  const BlockView = session.detail.managedReps?.length ? RepBlockModal : ProfileBlockDialog;
  return <BlockView onClose={onClose} onRefresh={content.onRefresh} profile={content.profile} />;
}
