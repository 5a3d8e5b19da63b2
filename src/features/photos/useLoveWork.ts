import type { Work } from '@/domain/works/work';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';

import { useToggleWorkLoved } from './useToggleWorkLoved';

/** The heart's action, for members who may love. The caller draws the modal that tells the others why not. */
export function useLoveWork(collectionId: string | undefined) {
  const toggleLoved = useToggleWorkLoved();
  const [limitedMemberModal, checkMember] = useLimitedMemberInfoModal();

  const onToggleLove = (work: Work) => {
    checkMember({
      source: 'loveWork',
      opts: { redirectIfLoggedOut: true },
      onSuccess: () => void toggleLoved({ work, collectionId }),
    });
  };
  return { onToggleLove, limitedMemberModal, checkMember };
}
