import { useState } from 'react';

import type { ApiQuery } from '@/core/api/ApiClient';
import { t } from '@/core/texts/translations';
import { useRouteParams } from '@/navigation/useRouteParams';

import { AdminScreenContent } from '../kit/AdminScreenContent';
import { AddSupportRequestDialog } from './AddSupportRequestDialog';
import { AdminProfileSupportRequestQueueContent } from './AdminProfileSupportRequestQueueContent';
import { ProfileSupportRequestForm } from './ProfileSupportRequestForm';

/** What members want done with whole profiles, and what became of it. */
export function AdminProfileSupportRequestQueue() {
  const { subpath: _subpath, ...params } = useRouteParams();
  const [refreshKey, setRefreshKey] = useState(() => String(Date.now()));
  const refresh = () => setRefreshKey(String(Date.now()));

  const [resets, setResets] = useState(0);

  return (
    <AdminScreenContent title={t('supportRequestQueue')}>
      <AddSupportRequestDialog onSave={refresh} />
      <ProfileSupportRequestForm
        key={`${resets} ${JSON.stringify(params)}`}
        onReset={() => setResets(resets + 1)}
        values={params}
      />
      <AdminProfileSupportRequestQueueContent
        onRefresh={refresh}
        refreshKey={refreshKey}
        userParams={params as ApiQuery}
      />
    </AdminScreenContent>
  );
}
