import { useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { change } from '@/core/requests/changes';
import { decideAsSeen } from '@/core/requests/decideAsSeen';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { getProfileThing } from '@/core/session/profileThing';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { fetchProfileForStaff } from '@/domain/profile/staffProfileApi';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { useTheme } from '@/ui/theme/themes';

import { lock, unlock } from './profileActionApi';
import {
  DEFAULT_LOCK_REASON,
  isProfileLocked,
  ORG_LOCK_REASON_OPTIONS,
  PERSON_LOCK_REASON_OPTIONS,
  type ProfileLockChoices,
} from './profileLock';
import { ProfileLockOptions } from './ProfileLockOptions';

interface ToggleLockOptions {
  readonly profile: Profile;
  /** Reads the profile again: after a change, and where a colleague was faster. */
  readonly onRefresh?: () => unknown;
}

/** Locks or opens a profile after asking how. A failure stays until it is reset. */
export function useToggleLockProfile({ profile, onRefresh }: ToggleLockOptions) {
  const apiClient = useApiClient();
  const { colors, theme } = useTheme();
  const [{ loading, error }, submit, { reset }] = useSubmitRequest(onRefresh);
  /** The last choices: whoever comes back to the question goes on from them. */
  const choicesRef = useRef<ProfileLockChoices>({
    lockedReason: DEFAULT_LOCK_REASON,
    includeReps: true,
    includeManagedProfiles: true,
  });

  async function toggleLock() {
    const isLocked = isProfileLocked(profile);
    const isOrg = profile.profileType === 'organization';
    const options = isOrg ? ORG_LOCK_REASON_OPTIONS : PERSON_LOCK_REASON_OPTIONS;
    const isConfirmed = await showConfirmDialog({
      theme,
      title: `${t(isLocked ? 'unlock' : 'lock')}?`,
      confirmLabel: t(isLocked ? 'unlockAccount' : 'lockAccount'),
      confirmColor: isLocked ? undefined : colors.destructiveFg,
      message: (
        <ProfileLockOptions
          defaultValue={choicesRef.current}
          onChange={(choices) => {
            choicesRef.current = choices;
          }}
          options={options}
          profile={profile}
        />
      ),
    });
    if (!isConfirmed) return;

    const body = { profileId: profile.id, ...choicesRef.current };
    const lockedReason = body.lockedReason ?? DEFAULT_LOCK_REASON;
    const thing = `${getProfileThing(profile.slug)}/lock`;
    const decision = () =>
      decideAsSeen({
        thing,
        seen: isLocked,
        wanted: !isLocked,
        saysMore: true, // why, and who else with it
        read: async () => isProfileLocked(await fetchProfileForStaff(apiClient, profile)),
        send: () => (isLocked ? unlock(apiClient, body) : lock(apiClient, { ...body, lockedReason })),
      });
    const failure = await submit(() => change(thing, decision));
    if (failure) return;
    showActionFeedback({ type: 'info', message: t(isLocked ? 'profileUnlocked' : 'profileLocked') });
    onRefresh?.();
  }

  return { toggleLock, loading, error, resetRequestState: reset };
}
