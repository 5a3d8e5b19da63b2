import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { FormModal } from '@/ui/dialogs/FormModal';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { useTheme } from '@/ui/theme/themes';

import { WebsiteCustomWorksContent } from './WebsiteCustomWorksContent';
import { fetchWorks, saveWebsiteWorks } from './websiteWorksApi';

interface WebsiteCustomWorksModalProps {
  /** Whose website it is. */
  readonly forProfile: Profile;
  readonly websiteId: number;
  readonly onClose: () => void;
}

/** Where a member picks and arranges the works of their website. */
export function WebsiteCustomWorksModal({ forProfile, websiteId, onClose }: WebsiteCustomWorksModalProps) {
  const { slug } = forProfile;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const { req, refresh } = useFetcher(fetchWorks, { slug });
  const [changed, setChanged] = useState<readonly Work[] | null>(null);
  const [submitState, send] = useSubmitRequest();
  const works = changed ?? req.data;

  const save = () =>
    works
      ? send(() => saveWebsiteWorks(apiClient, { slug, websiteId, before: req.data ?? [], works }))
      : null;

  return (
    <FormModal
      handleScroll={false}
      isDirty={changed !== null}
      onClose={onClose}
      onSubmit={save}
      style={{ backgroundColor: colors.panel2 }}
      submitLabel={t('save')}
      submitState={submitState}
      title={t('websitePhotos')}
    >
      <LoadingContent req={{ data: works, error: works ? null : req.error, refresh }} style={styles.body}>
        {(shown) => (
          <WebsiteCustomWorksContent
            forProfile={forProfile}
            onAddWorks={(added) => setChanged([...shown, ...added])}
            onChangeOrder={(ids) =>
              setChanged(ids.flatMap((id) => shown.find((work) => work.id === id) ?? []))
            }
            onClose={onClose}
            onRemoveWork={(id) => setChanged(shown.filter((work) => work.id !== id))}
            works={shown}
          />
        )}
      </LoadingContent>
    </FormModal>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
