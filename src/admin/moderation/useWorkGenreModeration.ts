import { useEffect, useEffectEvent, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { AI_GENRE } from '@/core/vocabulary/genres';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { useWorkContentCategoriesAdminFetcher } from './genres/useWorkContentCategoriesAdminFetcher';
import {
  addGenreToWork,
  muteGenreInStoreState,
  removeGenreFromWork,
  setGenreMuted,
} from './genres/workGenreAdmin';

interface GenreModerationParams {
  readonly slug: string;
  /** The genre whose feed shows the work. */
  readonly feedGenre: string | null;
  /** Hears whether that feed leaves it out. */
  readonly onCatMuteUpdated: (muted: boolean) => void;
}

/** The genres of a work, as moderators see and change them. */
export function useWorkGenreModeration({ slug, feedGenre, onCatMuteUpdated }: GenreModerationParams) {
  const apiClient = useApiClient();
  const store = useStore();
  const { req, refresh } = useWorkContentCategoriesAdminFetcher({ slug });
  const [isMarking, setIsMarking] = useState(false);

  const row = req.data?.find(({ contentCategory }) => contentCategory.slug === feedGenre);
  const aiRow = req.data?.find(
    ({ contentCategory, workContentCategory }) =>
      contentCategory.slug === AI_GENRE && !workContentCategory.dateDeleted,
  );
  const isMuted = row?.workContentCategory.muted ?? false;
  const tellMuted = useEffectEvent(onCatMuteUpdated);
  useEffect(() => tellMuted(isMuted), [isMuted]);

  async function toggleAi() {
    if (isMarking) return; // what the work is marked as is about to change
    setIsMarking(true);
    const request = aiRow
      ? removeGenreFromWork(apiClient, { slug, genreId: aiRow.contentCategory.id })
      : addGenreToWork(apiClient, { slug, genre: AI_GENRE });
    await request.catch(tellFailure('Unable to update AI genre'));
    await refresh();
    setIsMarking(false);
  }

  function toggleMuted(genre: string) {
    const change = { genre, muted: !isMuted };
    setGenreMuted(apiClient, { slug, ...change }).catch(tellFailure('Unable to mute work'));
    store.setState((state) => muteGenreInStoreState(state, slug, change));
    if (row) onCatMuteUpdated(change.muted);
  }

  return {
    /** How the work stands in the feed of that genre. */
    feedEntry: row?.workContentCategory,
    isMuted,
    toggleMuted,
    isAi: aiRow !== undefined,
    toggleAi,
  };
}

const tellFailure = (problem: string) => (error: unknown) =>
  void showAlertDialog({
    title: t('somethingWentWrong'),
    message: `${problem}: ${normalizeError(error).message}`,
  });
