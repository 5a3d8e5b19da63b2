import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import type { LoggedInSession } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import type { EventProperties } from '@/core/tracking/analytics';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import { PendingLevel } from '@/core/vocabulary/enums';
import type { StoredMergeRequest } from '@/domain/profile/mergeRequests';
import { logInToLinkedAccount, mergeMultipleProfiles } from '@/domain/profile/profileDupeApi';
import type { ProfileDupe } from '@/features/profile/profileDupe';

interface ProfileMerge {
  /** Who wants it. */
  readonly session: LoggedInSession;
  readonly selectedDupes: readonly ProfileDupe[];
  readonly isSignup: boolean;
}

/** Joins the chosen profiles with the member's own: into it, or into an account that has to stay. */
export function useProfileMerge({ session, selectedDupes, isSignup }: ProfileMerge) {
  const apiClient = useApiClient();
  const { refreshSession } = useSessionContext();
  const [req, submit] = useSubmitRequest<readonly StoredMergeRequest[]>();
  const { id, slug: ownSlug } = session.profile;
  const survivor = selectedDupes.find(
    ({ profile, mustBeDestinationToMerge, reasonsCantBeMerged }) =>
      profile.securityLevel >= PendingLevel && mustBeDestinationToMerge && reasonsCantBeMerged.length === 0,
  );

  const track = (type: string, data: EventProperties) => void trackEvent(session, { type, data });

  /** Logs in to the account that stays. Says whether that went well. */
  async function switchAccount(slug: string): Promise<boolean> {
    const data = { otherAccountSlug: slug };
    track('startedAccountSwitch', data);
    try {
      await logInToLinkedAccount(apiClient, { slug });
    } catch (error) {
      reportError(error);
      track('failedAccountSwitch', data);
      return false;
    }
    await refreshSession({ assertLoggedIn: true });
    track('finishedAccountSwitch', data);
    return true;
  }

  async function joinProfiles() {
    const chosen = selectedDupes.map(({ profile }) => profile.slug);
    const hasSwitched = survivor !== undefined && (await switchAccount(survivor.profile.slug));
    const slugs = hasSwitched
      ? chosen.map((slug) => (slug === survivor.profile.slug ? ownSlug : slug))
      : chosen;
    return mergeMultipleProfiles(apiClient, { requesterProfileId: id, slugs, isSignup });
  }

  async function merge() {
    const profileCount = selectedDupes.length;
    track('startedProfileMerge', { profileCount });
    const error = await submit(async () => {
      const results = await joinProfiles();
      trackResults(results, profileCount);
      return results;
    });
    if (error) track('failedProfileMerge', { profileCount });
    else void refreshSession(); // the profile may have grown, also by whom it speaks for
  }

  function trackResults(results: readonly StoredMergeRequest[], profileCount: number) {
    const count = (wanted: string) => results.filter(({ status }) => status === wanted).length;
    track('finishedProfileMerge', {
      profileCount,
      mergeStatusRequestedCount: count('requested'),
      mergeStatusMergedCount: count('merged'),
      mergeStatusFailedCount: count('failed'),
      mergeStatusDeclinedCount: count('declined'),
    });
    for (const { status } of results) track('mergeRequested', { mergeResult: status, verifyResult: null });
  }

  return { req, merge, staysLoggedIn: !survivor };
}
