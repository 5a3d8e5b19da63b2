import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { readSettled } from '@/core/requests/changes';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { fetchAndUpdateWork } from '@/domain/works/useWorkFetcher';
import type { Work } from '@/domain/works/work';
import { ProfileListModal } from '@/features/network/ProfileListModal';

interface WorkLovesModalProps {
  readonly work: Work;
  readonly onClose: () => void;
}

const getPath = (slug: string) => apiPath`/v2/works/${slug}/loves`;

/** Everyone who loves a work. */
export function WorkLovesModal({ work: { slug, loveCount }, onClose }: WorkLovesModalProps) {
  const apiClient = useApiClient();
  const store = useStore();
  return (
    <ProfileListModal
      name="loves"
      owner={slug}
      fetchPage={async ({ offset, limit }) => {
        const loves = await readSettled(`love/${slug}`, () =>
          apiClient.getRequiredRecords<{ profile: Profile }>(getPath(slug), 'love', { offset, limit }),
        );
        // The work may have been loaded long before: its count stands above these people.
        if (offset === 0) fetchAndUpdateWork({ apiClient, store, slug, includeLocked: true }).catch(() => {});
        return { data: loves.map(({ profile }) => profile) };
      }}
      onClose={onClose}
      title={t('loves', { count: loveCount })}
    />
  );
}
