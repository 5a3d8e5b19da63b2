import type { ApiQuery } from '@/core/api/ApiClient';
import { t } from '@/core/texts/translations';
import { useRouteParams } from '@/navigation/useRouteParams';

import { AdminScreenContent } from '../../kit/AdminScreenContent';
import { AdminWorkMetadataListContent } from './AdminWorkMetadataListContent';
import { WorkMetadataForm } from './WorkMetadataForm';

/** The analyses of all pictures, to find and mend those that failed. */
export function AdminWorkMetadataList() {
  const { subpath: _subpath, ...params } = useRouteParams();
  return (
    <AdminScreenContent title={t('workMetadata')}>
      <WorkMetadataForm key={String(params.status)} values={params} />
      <AdminWorkMetadataListContent userParams={params as ApiQuery} />
    </AdminScreenContent>
  );
}
