import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { useToggleProfileMuted } from './useToggleProfileMuted';

/** Whether a profile is muted, and the action that changes it and tells so. */
export function useProfileMuting(profile: Profile, detail: ProfileDetail | null | undefined) {
  const toggleMuted = useToggleProfileMuted();
  const isMuted = detail?.muted ?? false;

  const toggle = () => {
    showActionFeedback({ type: 'info', message: isMuted ? 'Profile unmuted' : 'Profile muted' });
    void toggleMuted(profile, !isMuted);
  };
  return [isMuted, toggle] as const;
}
