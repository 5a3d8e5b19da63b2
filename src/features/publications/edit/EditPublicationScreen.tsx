import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { checkPublicationFeatureAllowed } from '../checkPublicationFeatureAllowed';
import { usePublicationFetcher } from '../usePublicationFetcher';
import { EditPubContent } from './EditPubContent';
import { PublicationFormLayout } from './PublicationFormLayout';

/** Where staff corrects an issue. */
export function EditPublicationScreen() {
  checkPublicationFeatureAllowed();
  const params = useRouteParams();
  const [orgSlug, pubSlug] = [readText(params.orgSlug), readText(params.pubSlug)];
  if (!orgSlug || !pubSlug) throw new InvariantError('Missing org or publication slug');

  const publication = usePublicationFetcher({ orgSlug, pubSlug });
  return (
    <PublicationFormLayout title={t('editIssue')}>
      <LoadingContent req={publication}>{(loaded) => <EditPubContent publication={loaded} />}</LoadingContent>
    </PublicationFormLayout>
  );
}
