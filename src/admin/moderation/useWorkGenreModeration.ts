import { useEffect, useEffectEvent } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { change } from '@/core/requests/changes';
import { sendWish } from '@/core/requests/sendWish';
import { useStore } from '@/core/store/store';
import { t, type TextKey } from '@/core/texts/translations';
import { AI_GENRE } from '@/core/vocabulary/genres';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { useAction } from '@/ui/dialogs/useAction';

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
  const [, mark] = useAction(describe('unableToUpdateAiGenre'));

  const row = req.data?.find(({ contentCategory }) => contentCategory.slug === feedGenre);
  const aiRow = req.data?.find(
    ({ contentCategory, workContentCategory }) =>
      contentCategory.slug === AI_GENRE && !workContentCategory.dateDeleted,
  );
  const isMuted = row?.workContentCategory.muted ?? false;
  const tellMuted = useEffectEvent(onCatMuteUpdated);
  useEffect(() => tellMuted(isMuted), [isMuted]);

  const toggleAi = () =>
    mark(async () => {
      const request = change(`work-genres/${slug}/${AI_GENRE}`, () =>
        aiRow
          ? removeGenreFromWork(apiClient, { slug, genreId: aiRow.contentCategory.id })
          : addGenreToWork(apiClient, { slug, genre: AI_GENRE }),
      );
      await request.finally(refresh);
    });

  function toggleMuted(genre: string) {
    const wish = { genre, muted: !isMuted };
    const show = (muted: boolean) => {
      store.setState((state) => muteGenreInStoreState(state, slug, { genre, muted }));
      if (row) onCatMuteUpdated(muted); // the menu, which tells it otherwise, may have closed
    };
    void sendWish(`work-genres/${slug}/${genre}`, {
      send: () => setGenreMuted(apiClient, { slug, ...wish }),
      onRefused(error) {
        show(isMuted);
        void showAlertDialog({
          title: t('somethingWentWrong'),
          message: describe('unableToMuteWork')(error),
        });
      },
    });
    show(wish.muted);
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

const describe = (problem: TextKey) => (error: unknown) =>
  t(problem, { reason: normalizeError(error).message });
