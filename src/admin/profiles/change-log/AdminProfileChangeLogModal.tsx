import { AdminTable } from '@/admin/kit/AdminTable';
import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { ProfileSlug } from '@/domain/profile/profile';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { PagedList } from '@/ui/lists/PagedList';
import { usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LogEntry } from '../displays/LogEntry';
import { fetchProfileChangeLog, getChanges, getEditorName, type ProfileChangeLog } from './profileChangeLog';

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

const COLUMN = { width: `${100 / 3}%` } as const;

/** One change, field by field. */
export function ProfileChangeLogEntry({ entry }: { readonly entry: ProfileChangeLog }) {
  const { colors } = useTheme();
  const createField = (key: 'name' | 'newText' | 'oldText', label: string, color: string) => ({
    key,
    label,
    cellStyle: COLUMN,
    render: (change: ReturnType<typeof getChanges>[number]) => <Text color={color}>{change[key]}</Text>,
  });
  const fields = [
    createField('name', t('updatedField'), colors.fg),
    createField('newText', t('new'), colors.successText),
    createField('oldText', t('oldValue'), colors.failText),
  ];
  return (
    <LogEntry date={entry.dateCreated} heading={getEditorName(entry)}>
      <AdminTable fields={fields} records={getChanges(entry)} />
    </LogEntry>
  );
}
