import { type ComponentType, useState } from 'react';

import type { ApiQuery } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import { getAllMetadata, getAllMetadataCount } from '@/domain/works/workStaffApi';

import { AdminPaginatedListFetcher } from '../../kit/AdminPaginatedListFetcher';
import type { PageLinkProps } from '../../kit/AdminPaginator';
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
      label: 'Work',
      render: (metadata) => (
        <WorkMetadataActions
          metadata={metadata}
          onProcessingComplete={() => setRefreshKey(String(Date.now()))}
        />
      ),
    },
    {
      key: 'dateCreated',
      label: 'Date Created',
      render: ({ dateCreated }) => new Date(dateCreated),
    },
    {
      key: 'dateUpdated',
      label: 'Date Updated',
      render: ({ dateUpdated }) => (dateUpdated ? new Date(dateUpdated) : null),
    },
    {
      key: 'processingStatus',
      label: 'Status',
      render: (metadata) => <WorkMetadataStatusDisplay workMetadata={metadata} />,
    },
    { key: 'failureCount', label: 'Failure Count' },
    {
      key: 'processingFailedReason',
      label: 'Failure Reason',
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
