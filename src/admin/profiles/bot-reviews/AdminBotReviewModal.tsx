import { memo } from 'react';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { ProfileSlug } from '@/domain/profile/profile';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { PagedList } from '@/ui/lists/PagedList';
import { usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';

import { fetchBotReviews } from './botReview';
import { BotReviewEntry } from './BotReviewEntry';

interface AdminBotReviewModalProps extends ProfileSlug {
  readonly onClose: () => void;
}

export function AdminBotReviewModal({ slug, onClose }: AdminBotReviewModalProps) {
  return (
    <ContentModal handleScroll={false} header={<SheetTitle>{t('botReviews')}</SheetTitle>} onClose={onClose}>
      <BotReviewList slug={slug} />
    </ContentModal>
  );
}

/** All automatic reviews of a profile. The service gives them at once. */
export const BotReviewList = memo(function BotReviewList({ slug }: ProfileSlug) {
  const apiClient = useApiClient();
  const list = usePaginatedFetcher({
    fetchKey: slug,
    fetchLimit: 20,
    staleWhileRevalidate: true,
    refreshOnRefocus: true,
    fetchData: async () => ({ data: await fetchBotReviews(apiClient, { slug }), complete: true }),
  });
  return (
    <PagedList
      empty={t('noResults')}
      id="botreview-flatlist"
      keyOf={({ id }) => id}
      list={list}
      onEndReachedThreshold={0.2}
      onRetry={list.refresh}
    >
      {(entry) => <BotReviewEntry entry={entry} />}
    </PagedList>
  );
});
