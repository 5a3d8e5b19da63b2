import { useApiClient } from '@/core/AppContext';
import { findLastTitled } from '@/core/requests/findLastTitled';
import { makeOnce } from '@/core/requests/makeOnce';
import { t } from '@/core/texts/translations';
import type { PublicationType } from '@/core/vocabulary/enums';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { useRouter } from '@/navigation/router';

import { changePublication, createPublication, fetchPublication } from '../publicationApi';
import { PublicationForm } from './PublicationForm';
import {
  getPublicationTitleFromCategoryTitle,
  getPublicationTypeFromCategoryMedium,
} from './publicationFromCall';
import { PublicationTypeField } from './PublicationTypeField';

interface NewIssue {
  readonly title: string;
  readonly publicationType: PublicationType;
}

/** Makes a draft of a call; everything else follows in its preview. */
export function AddPubContent({ category }: { readonly category: SubmissionCategory }) {
  const { id: submissionCategoryId, genres } = category;
  const orgSlug = category.owner.slug;
  const apiClient = useApiClient();
  const router = useRouter();

  const findDraft = async (title: string) => {
    const issue = await findLastTitled(title, (pubSlug) => fetchPublication(apiClient, { orgSlug, pubSlug }));
    const isOwn = issue?.status === 'draft' && issue.submissionCategoryId === submissionCategoryId;
    return isOwn ? issue : null;
  };
  const create = async ({ title, publicationType }: NewIssue) => {
    const { slug, owner } = await makeOnce(`issue/${submissionCategoryId}`, {
      before: title,
      async find(lostTitle) {
        const draft = (await findDraft(lostTitle)) ?? (await findDraft(title));
        return draft && changePublication(apiClient, draft, { title, publicationType });
      },
      make: () =>
        createPublication(apiClient, {
          orgSlug,
          slug: null,
          submissionCategoryId,
          title,
          publicationType,
          contentCategorySlug: genres[0] || 'fashion',
          releaseDate: null,
          publicationUrl: null,
          viewUrl: null,
          releaseExclusivity: true,
          addPublisherCredits: true,
          stockList: null,
        }),
    });
    if (!router.isFocused()) return; // the member left meanwhile
    // Going back from the preview must not lead here: that would make another draft.
    router.replace({ routeName: 'publication-detail', params: { orgSlug: owner.slug, pubSlug: slug } });
  };

  return (
    <PublicationForm<NewIssue>
      defaultValues={{
        title: getPublicationTitleFromCategoryTitle(category.title),
        publicationType: getPublicationTypeFromCategoryMedium(category.medium),
      }}
      onSave={create}
      submitLabel={t('continueToPreview')}
      unsentAs={`new-issue/${submissionCategoryId}`}
    >
      <PublicationTypeField />
    </PublicationForm>
  );
}
