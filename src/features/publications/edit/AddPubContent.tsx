import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import { useRouter } from '@/navigation/router';

import { createPublication } from '../publicationApi';
import { PublicationForm } from './PublicationForm';
import {
  getPublicationTitleFromCategoryTitle,
  getPublicationTypeFromCategoryMedium,
} from './publicationFromCall';
import { PublicationTypeField } from './PublicationTypeField';

/** Makes a draft of a call; everything else follows in its preview. */
export function AddPubContent({ category }: { readonly category: SubmissionCategory }) {
  const apiClient = useApiClient();
  const router = useRouter();
  const [publicationType, setPublicationType] = useState(() =>
    getPublicationTypeFromCategoryMedium(category.medium),
  );

  const create = async ({ title }: { readonly title: string }) => {
    const { slug, owner } = await createPublication(apiClient, {
      orgSlug: category.owner.slug,
      slug: null,
      submissionCategoryId: category.id,
      title,
      publicationType,
      contentCategorySlug: category.genres[0] || 'fashion',
      releaseDate: null,
      publicationUrl: null,
      viewUrl: null,
      releaseExclusivity: true,
      addPublisherCredits: true,
      stockList: null,
    });
    if (!router.isFocused()) return; // the member left meanwhile
    // Going back from the preview must not lead here: that would make another draft.
    router.replace({ routeName: 'publication-detail', params: { orgSlug: owner.slug, pubSlug: slug } });
  };

  return (
    <PublicationForm
      defaultValues={{ title: getPublicationTitleFromCategoryTitle(category.title) }}
      onSave={create}
      submitLabel={t('continueToPreview')}
    >
      <PublicationTypeField onChange={setPublicationType} value={publicationType} />
    </PublicationForm>
  );
}
