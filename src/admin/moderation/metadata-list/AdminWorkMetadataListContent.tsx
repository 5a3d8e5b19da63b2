import { type ComponentType, useState } from 'react';

import type { ApiQuery } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import { getAllMetadata, getAllMetadataCount } from '@/domain/works/workStaffApi';

import { AdminPaginatedListFetcher } from '../../kit/AdminPaginatedListFetcher';
import type { PageLinkProps } from '../../kit/AdminPaginator';
import { toDate } from '../../kit/AdminSidebarMetadata';
import type { AdminTableField } from '../../kit/AdminTable';
import { WorkMetadataStatusDisplay } from '../metadata/WorkMetadataStatusDisplay';
import { WorkMetadataActions } from './WorkMetadataActions';
import { WorKMetadataFailedReasonDisplay } from './WorKMetadataFailedReasonDisplay';

interface AdminWorkMetadataListContentProps {
  readonly userParams: ApiQuery;
  readonly linkComponent?: ComponentType<PageLinkProps>;
}

export function AdminWorkMetadataListContent(props: AdminWorkMetadataListContentProps) {
  const { userParams, linkComponent } = props;
  const apiClient = useApiClient();
  const [refreshKey, setRefreshKey] = useState<string>();

  const fields: readonly AdminTableField<WorkMetadata>[] = [
    {
      key: 'work',
      label: t('workLabel'),
      render: (metadata) => (
        <WorkMetadataActions
          metadata={metadata}
          onProcessingComplete={() => setRefreshKey(String(Date.now()))}
        />
      ),
    },
    { key: 'dateCreated', label: t('dateCreated'), render: (metadata) => toDate(metadata.dateCreated) },
    { key: 'dateUpdated', label: t('dateUpdated'), render: (metadata) => toDate(metadata.dateUpdated) },
    {
      key: 'processingStatus',
      label: t('status'),
      render: (metadata) => <WorkMetadataStatusDisplay workMetadata={metadata} />,
    },
    { key: 'failureCount', label: t('failureCount') },
    {
      key: 'processingFailedReason',
      label: t('failureReason'),
      render: (metadata) => <WorKMetadataFailedReasonDisplay workMetadata={metadata} />,
    },
  ];

  return (
    <AdminPaginatedListFetcher
      fetchResults={(params) => getAllMetadata(apiClient, params as ApiQuery)}
      fetchTotal={(params) => getAllMetadataCount(apiClient, params as ApiQuery)}
      fields={fields}
      linkComponent={linkComponent}
      refreshKey={refreshKey}
      userParams={userParams}
    />
  );
}
