import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { changeStored } from '@/core/requests/changeStored';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { useWorkOwnerInfoFetcher } from '@/domain/works/useWorkOwnerInfoFetcher';
import type { Work } from '@/domain/works/work';
import { getWorkOwnerInfo, getWorkThing, updateWork } from '@/domain/works/workApi';
import type { WorkOwnerInfo } from '@/domain/works/workSecurityInfo';
import { updateWorkStoreState } from '@/domain/works/workStore';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useUnsavedChangesPrompt } from '@/ui/controls/useUnsavedChangesPrompt';
import { FormModal } from '@/ui/dialogs/FormModal';
import { NiceError } from '@/ui/loading/NiceError';

import { getFeaturedTagAndCleanedTags, joinAdminTags, layOverTags } from './adminTags';
import { WorkAdminInfoFields } from './WorkAdminInfoFields';

interface WorkAdminInfoFormProps {
  readonly work: Work;
  /** The changes are saved. */
  readonly onSubmit?: () => void;
  readonly onClose: () => void;
}

interface AdminInfoValues {
  readonly adminTags: readonly string[] | string | null;
  readonly featuredTag: string;
}

/** The staff's tags of a work, and whether it may be featured. */
export function WorkAdminInfoForm({ work, onSubmit, onClose }: WorkAdminInfoFormProps) {
  const { slug } = work;
  const apiClient = useApiClient();
  const store = useStore();
  const { ownerInfo, loading, error, refresh } = useWorkOwnerInfoFetcher(work);
  const [submitState, send] = useSubmitRequest();
  const [isDirty, setIsDirty] = useUnsavedChangesPrompt(false);

  // What the form was filled with, however often the work is read again below it.
  const [filled, setFilled] = useState<Pick<WorkOwnerInfo, 'slug' | 'adminTags'> | null>(null);
  if (ownerInfo && filled?.slug !== ownerInfo.slug) setFilled(ownerInfo);
  const [featuredTag, adminTags] = getFeaturedTagAndCleanedTags(filled?.adminTags ?? []);
  const submit = (_values: AdminInfoValues, changes: Partial<AdminInfoValues>) =>
    send(async () => {
      const changed = await changeStored(
        `${getWorkThing(slug)}/tags`,
        () => getWorkOwnerInfo(apiClient, { slug }),
        (stored) => {
          const [storedFeaturedTag, storedTags] = getFeaturedTagAndCleanedTags(stored.adminTags ?? []);
          const tags =
            changes.adminTags === undefined
              ? storedTags
              : layOverTags(storedTags, adminTags, changes.adminTags);
          return updateWork(apiClient, {
            slug,
            adminTags: joinAdminTags(tags, changes.featuredTag ?? storedFeaturedTag),
          });
        },
      );
      store.setState((state) => updateWorkStoreState(state, slug, changed));
      setIsDirty(false);
      onSubmit?.();
    });

  return (
    <FormModal<AdminInfoValues>
      cancelLabel={t('cancel')}
      defaultValues={{ adminTags, featuredTag }}
      formKey={filled?.slug}
      isDirty={isDirty}
      onChange={() => setIsDirty(true)}
      onClose={onClose}
      onSubmit={submit}
      submitDisabled={!ownerInfo} // tags that never loaded would be lost
      submitLabel={t('save')}
      submitState={submitState}
      title={t('editAdminInfo')}
    >
      {error ? <NiceError buttonLabel={t('retry')} error={error} onButtonPress={() => refresh()} /> : null}
      {loading && !ownerInfo ? <Spinner2 timeout={500} /> : <WorkAdminInfoFields work={work} />}
    </FormModal>
  );
}
