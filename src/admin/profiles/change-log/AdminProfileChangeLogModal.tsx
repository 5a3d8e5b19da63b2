import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { ProfileSlug } from '@/domain/profile/profile';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { PagedList } from '@/ui/lists/PagedList';
import { usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';

import { fetchProfileChangeLog, type ProfileChangeLog } from './profileChangeLog';
import { ProfileChangeLogEntry } from './ProfileChangeLogEntry';

const PAGE_SIZE = 20;

interface AdminProfileChangeLogModalProps extends ProfileSlug {
  readonly onClose: () => void;
}

export function AdminProfileChangeLogModal({ slug, onClose }: AdminProfileChangeLogModalProps) {
  return (
    <ContentModal handleScroll={false} header={<SheetTitle>{t('changeLog')}</SheetTitle>} onClose={onClose}>
      <AdminProfileChangeLogList slug={slug} />
    </ContentModal>
  );
}

/** Every change of a profile, with what stood there before. */
export function AdminProfileChangeLogList({ slug }: ProfileSlug) {
  const apiClient = useApiClient();
  const list = usePaginatedFetcher<ProfileChangeLog>({
    fetchKey: slug,
    fetchLimit: PAGE_SIZE,
    staleWhileRevalidate: true,
    refreshOnRefocus: true,
    async fetchData({ offset, limit }) {
      const data = await fetchProfileChangeLog(apiClient, { slug, offset, limit });
      return { data, complete: data.length === 0 }; // a short page need not be the last one
    },
  });
  return (
    <PagedList
      empty={t('noResults')}
      keyOf={({ id }) => id}
      list={list}
      onEndReachedThreshold={0.2}
      onRetry={list.refresh}
    >
      {(entry) => <ProfileChangeLogEntry entry={entry} />}
    </PagedList>
  );
}
