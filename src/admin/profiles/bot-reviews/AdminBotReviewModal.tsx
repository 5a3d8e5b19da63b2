import { memo } from 'react';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { ProfileSlug } from '@/domain/profile/profile';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { PagedList } from '@/ui/lists/PagedList';
import { usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminPanel } from '../displays/AdminPanel';
import { LogEntry } from '../displays/LogEntry';
import { type BotReview, fetchBotReviews, getBotReviewHeading, hasFailed } from './botReview';

export function AdminBotReviewModal({ slug, onClose }: ProfileSlug & { readonly onClose: () => void }) {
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

export function BotReviewEntry({ entry }: { readonly entry: BotReview }) {
  const { colors } = useTheme();
  return (
    <LogEntry date={entry.dateCreated} heading={getBotReviewHeading(entry)}>
      <AdminPanel>
        <Text color={colors.semiMuted} lineHeight={1.4}>
          {hasFailed(entry) ? entry.statusText : entry.review}
        </Text>
      </AdminPanel>
    </LogEntry>
  );
}
