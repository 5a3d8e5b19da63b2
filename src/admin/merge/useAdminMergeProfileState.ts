import { useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { updateDefaultEmail } from '@/domain/profile/accountApi';
import type { Profile, ProfileEmail } from '@/domain/profile/profile';
import { mergeProfile } from '@/domain/profile/staffProfileApi';
import { invalidateProfileWorksStoreState } from '@/domain/works/workCollectionStore';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { useMergeSide } from './useMergeSide';
import { useProfileDupeReportFetcher } from './useProfileDupeReportFetcher';

interface MergeOptions {
  /** Goes into the other and is gone. */
  readonly source: Profile;
  readonly destination: Profile;
  readonly onCancel?: () => void;
  readonly onSwap?: () => void;
  readonly onMerge: () => void;
}

/** All that the comparison of two profiles shows, and the merge itself. */
export function useAdminMergeProfileState(options: MergeOptions) {
  const { source, destination, onCancel, onSwap } = options;
  const apiClient = useApiClient();
  const store = useStore();
  // Always in the same order: a swap turns the comparison round and loads nothing of it again.
  const isSourceFirst = source.slug < destination.slug;
  const first = useMergeSide(isSourceFirst ? source : destination);
  const second = useMergeSide(isSourceFirst ? destination : source);
  const [sourceSide, destSide] = isSourceFirst ? [first, second] : [second, first];
  const dupe = useProfileDupeReportFetcher(destination.slug, source.slug);

  const [chosen, setChosen] = useState<{ readonly destSlug: string; readonly email: ProfileEmail }>();
  const suggested =
    destSide.adminInfo?.emails.find(isDefault) ?? sourceSide.adminInfo?.emails.find(isDefault) ?? null;
  const defaultEmail = chosen?.destSlug === destination.slug ? chosen.email : suggested;

  const [mergeReq, merging] = useRequestReducer<true>();
  /** What came out of a merge whose last step is still to be done: the merge itself can't be repeated. */
  const [survivor, setSurvivor] = useState<Profile | null>(null);
  const isRunning = useRef(false);

  /** True once all of it is done. */
  async function merge(emailText: unknown): Promise<boolean> {
    if (isRunning.current) return false;
    isRunning.current = true;
    merging.start();
    const error = await takeSteps(typeof emailText === 'string' ? emailText : null).then(
      () => null,
      normalizeError,
    );
    isRunning.current = false;
    if (error) {
      merging.fail(error);
      return false;
    }
    merging.success(true);
    showActionFeedback({ type: 'info', message: t('profilesMerged') });
    options.onMerge();
    return true;
  }

  async function takeSteps(emailText: string | null) {
    const profile = survivor ?? (await mergeNow(emailText));
    const current = profile.admin?.emails.find(isDefault);
    if (current && defaultEmail && current.id !== defaultEmail.id) {
      await updateDefaultEmail(apiClient, { slug: profile.slug, email: defaultEmail.email });
    }
  }

  async function mergeNow(emailText: string | null): Promise<Profile> {
    try {
      const slugs = { sourceSlug: source.slug, destSlug: destination.slug };
      const profile = await mergeProfile(apiClient, { ...slugs, emailText });
      setSurvivor(profile);
      store.setState((state) => ({
        ...updateProfilesBySlugStoreState(state, [profile]),
        ...invalidateProfileWorksStoreState(state, profile.slug), // it has those of both now
      }));
      return profile;
    } catch (error) {
      void dupe.refresh(); // only the answer may have been lost: then there is nothing left to merge
      throw error;
    }
  }

  return {
    source,
    destination,
    sourceAdminInfo: sourceSide.adminInfo,
    destAdminInfo: destSide.adminInfo,
    sourceCollabs: sourceSide.collabs,
    destCollabs: destSide.collabs,
    report: dupe.report,
    defaultEmail,
    setDefaultEmail: (email: ProfileEmail) => setChosen({ destSlug: destination.slug, email }),
    error: sourceSide.error ?? destSide.error ?? dupe.error ?? mergeReq.error,
    mergeReq,
    isMerged: survivor !== null,
    onSwap:
      onSwap &&
      (() => {
        merging.reset(); // what failed was the other direction
        onSwap();
      }),
    onMerge: merge,
    onCancel,
  };
}

export type MergeState = ReturnType<typeof useAdminMergeProfileState>;

const isDefault = (email: ProfileEmail): boolean => email.isDefault;
