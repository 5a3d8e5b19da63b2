import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { useDetailedCategoryFetcher } from '@/features/calls/useDetailedCategoryFetcher';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { checkPublicationFeatureAllowed } from '../checkPublicationFeatureAllowed';
import { AddPubContent } from './AddPubContent';
import { PublicationFormLayout } from './PublicationFormLayout';

/** Begins an issue with what a call brought in. */
export function AddPublicationScreen() {
  checkPublicationFeatureAllowed();
  const params = useRouteParams();
  const [orgSlug, catSlug] = [readText(params.orgSlug), readText(params.catSlug)];
  if (!orgSlug || !catSlug) throw new InvariantError('Missing org or call slug');

  const { state, refresh } = useDetailedCategoryFetcher(orgSlug, catSlug, { revalidate: true });
  return (
    <PublicationFormLayout title={t('addIssue')}>
      <LoadingContent req={{ ...state, refresh }}>
        {(category) => <AddPubContent category={category} />}
      </LoadingContent>
    </PublicationFormLayout>
  );
}
