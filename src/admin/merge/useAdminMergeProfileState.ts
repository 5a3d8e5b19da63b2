import { useRef, useState } from 'react';

import { isUnanswered } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { createRefusal } from '@/core/requests/decideAsSeen';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { updateDefaultEmail } from '@/domain/profile/accountApi';
import type { Profile, ProfileEmail } from '@/domain/profile/profile';
import { fetchProfileDetail } from '@/domain/profile/profileApi';
import { fetchProfileForStaff, mergeProfile } from '@/domain/profile/staffProfileApi';
import { invalidateProfileWorksStoreState } from '@/domain/works/workCollectionStore';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { useMergeSide } from './useMergeSide';
import { useProfileDupeReportFetcher } from './useProfileDupeReportFetcher';

export interface MergeOptions {
  /** Goes into the other and is gone. */
  readonly source: Profile;
  readonly destination: Profile;
  readonly onCancel?: () => void;
  readonly onSwap?: () => void;
  /** The two are one now. */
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
  const chosenEmail = chosen?.destSlug === destination.slug ? chosen.email : null;
  const keptEmail = destSide.adminInfo?.emails.find(isDefault) ?? null;
  const addedEmail = sourceSide.adminInfo?.emails.find(isDefault) ?? null;
  const defaultEmail = chosenEmail ?? keptEmail ?? addedEmail;

  const [mergeReq, submit, { reset }] = useSubmitRequest<true>();
  /** What came out of a merge whose last step is still to be done: the merge itself can't be repeated. */
  const [survivor, setSurvivor] = useState<Profile | null>(null);
  const isRunning = useRef(false);

  /** True once all of it is done. */
  async function merge(emailText: unknown): Promise<boolean> {
    if (isRunning.current) return false;
    isRunning.current = true;
    const error = await submit(() => takeSteps(typeof emailText === 'string' ? emailText : null));
    isRunning.current = false;
    if (error) return false;
    showActionFeedback({ type: 'info', message: t('profilesMerged') });
    options.onMerge();
    return true;
  }

  async function takeSteps(emailText: string | null): Promise<true> {
    const profile = survivor ?? (await mergeNow(emailText));
    const current = profile.admin?.emails.find(isDefault);
    // What the member has is theirs to change, also meanwhile: only a choice goes over it.
    const wanted = chosenEmail ?? (keptEmail ? null : addedEmail);
    if (current && wanted && current.id !== wanted.id) {
      await updateDefaultEmail(apiClient, { slug: profile.slug, email: wanted.email });
    }
    return true;
  }

  /** The kept profile, if the other one is a part of it by now: the address of a merged one leads on. */
  async function findMerged(): Promise<Profile | null> {
    const both = [source, destination];
    const current = await Promise.all(both.map(({ slug }) => fetchProfileDetail({ apiClient, slug })));
    if (both.every(({ id }, index) => id === current[index]!.id)) return null;
    if (current.every(({ id }) => id === destination.id)) return fetchProfileForStaff(apiClient, destination);
    // A colleague has merged one of them into a third, which nobody has compared.
    throw createRefusal(t('decidedMeanwhile'));
  }

  async function mergeOnce(emailText: string | null): Promise<Profile> {
    const merged = await findMerged();
    if (merged) return merged;
    const slugs = { sourceSlug: source.slug, destSlug: destination.slug };
    return mergeProfile(apiClient, { ...slugs, emailText }).catch(async (error: unknown) => {
      const made = isUnanswered(error) ? await findMerged().catch(() => null) : null;
      if (made) return made;
      throw error;
    });
  }

  async function mergeNow(emailText: string | null): Promise<Profile> {
    try {
      const profile = await mergeOnce(emailText);
      setSurvivor(profile);
      store.setState((state) => ({
        ...updateProfilesBySlugStoreState(state, [profile], 'latest'),
        ...invalidateProfileWorksStoreState(state, profile.slug), // it has those of both now
      }));
      return profile;
    } catch (error) {
      void dupe.refresh(); // whatever stands against it by now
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
        reset(); // what failed was the other direction
        onSwap();
      }),
    onMerge: merge,
    onCancel,
  };
}

export type MergeState = ReturnType<typeof useAdminMergeProfileState>;

const isDefault = (email: ProfileEmail): boolean => email.isDefault;
