import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { ProfileListModal } from '@/features/network/ProfileListModal';

interface WorkLovesModalProps {
  readonly work: Work;
  readonly onClose: () => void;
}

const getPath = (slug: string) => apiPath`/v2/works/${slug}/loves`;

/** Everyone who loves a work. */
export function WorkLovesModal({ work, onClose }: WorkLovesModalProps) {
  const apiClient = useApiClient();
  return (
    <ProfileListModal
      name="loves"
      owner={work.slug}
      fetchPage={async ({ offset, limit }) => {
        const loves = await apiClient.getRequiredRecords<{ profile: Profile }>(getPath(work.slug), 'love', {
          offset,
          limit,
        });
        return { data: loves.map(({ profile }) => profile) };
      }}
      onClose={onClose}
      title={t('loves', { count: work.loveCount })}
    />
  );
}
