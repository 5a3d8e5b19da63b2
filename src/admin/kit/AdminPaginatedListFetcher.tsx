import { type ComponentType, useRef, useState } from 'react';
import { View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import type { About } from '@/core/requests/useReread';
import { t } from '@/core/texts/translations';
import { useLatestRef } from '@/core/useLatestRef';
import { readNumber } from '@/navigation/readParams';
import { NoResults } from '@/ui/lists/NoResults';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { type AdminListPage, AdminPaginator, type PageLinkProps, PaginatorNav } from './AdminPaginator';
import { AdminTable, type AdminTableField } from './AdminTable';

const DEFAULT_LIMIT = 50;

/** The query of a list: `page`, counted from 1, `limit`, and filters that the caller's loaders understand. */
type AdminListParams = Readonly<Record<string, unknown>>;

interface ListLook<Row> {
  readonly fields?: readonly AdminTableField<Row>[];
  readonly linkComponent?: ComponentType<PageLinkProps>;
}

interface AdminPaginatedListFetcherProps<Row> extends ListLook<Row> {
  readonly userParams: AdminListParams;
  /** A new one loads the list again. Until that is there the rows stay, and whoever works on them keeps their place. */
  readonly refreshKey?: string;
  /** The things that the records tell of: after a change of them the list loads again by itself. */
  readonly about?: About;
  readonly fetchResults: (
    params: AdminListParams & { readonly offset: number; readonly limit: number },
  ) => Promise<readonly Row[] | { readonly results: readonly Row[]; readonly total?: number | null }>;
  /** How many records there are on all pages, for lists that don't tell. */
  readonly fetchTotal?: (params: AdminListParams) => Promise<number>;
}

interface ListLoad {
  readonly params: AdminListParams;
  readonly refreshKey?: string;
}

/** Loads and shows one page of a list of records. */
export function AdminPaginatedListFetcher<Row>(props: AdminPaginatedListFetcherProps<Row>) {
  const { userParams, refreshKey, about, fields, linkComponent } = props;
  const propsRef = useLatestRef(props);
  const totalRef = useRef<number | null>(null);
  const [{ loadPage, loadTotal }] = useState(() => ({
    loadPage: async (_apiClient: ApiClient, { params }: ListLoad): Promise<AdminListPage<Row>> => {
      const { offset, limit } = getPageRange(params);
      const answer = await propsRef.current.fetchResults({ ...params, offset, limit });
      const page = 'results' in answer ? answer : { results: answer, total: null };
      totalRef.current = page.total === null ? totalRef.current : (page.total ?? null);
      return { offset, limit, total: totalRef.current, results: page.results };
    },
    loadTotal: async (): Promise<number | null> => {
      const { fetchTotal, userParams: params } = propsRef.current;
      if (!fetchTotal) return null;
      try {
        return await fetchTotal(params);
      } catch (error) {
        console.log('Failed to fetch count', error);
        throw error;
      }
    },
  }));

  const { page: _page, ...filters } = userParams;
  const { req, refresh } = useFetcher(loadPage, { params: userParams, refreshKey }, { about });
  const count = useFetcher<ListLoad, number | null>(
    loadTotal,
    { params: filters, refreshKey },
    { enabled: Boolean(props.fetchTotal), about },
  );

  return (
    <LoadingContent req={{ ...req, refresh }}>
      {(page) => (
        <AdminPaginatedList
          data={{ ...page, total: count.req.data ?? page.total }}
          fields={fields}
          linkComponent={linkComponent}
          loading={req.loading}
        />
      )}
    </LoadingContent>
  );
}

interface AdminPaginatedListProps<Row> extends ListLook<Row> {
  readonly data: AdminListPage<Row>;
  /** Another page is on its way. */
  readonly loading?: boolean;
}

export function AdminPaginatedList<Row>(props: AdminPaginatedListProps<Row>) {
  const { data, fields, loading, linkComponent } = props;
  if (data.results.length === 0) {
    return (
      <>
        <NoResults text={t('noResultsFound')} />
        {/* The last one of the last page may have gone. */}
        {data.offset > 0 ? <PaginatorNav data={data} linkComponent={linkComponent} /> : null}
      </>
    );
  }
  return (
    <View style={loading && { opacity: 0.5 }}>
      <AdminPaginator data={data} linkComponent={linkComponent}>
        <AdminTable fields={fields} records={data.results} />
      </AdminPaginator>
    </View>
  );
}

/** A page or a limit that makes no sense counts as not given. */
export function getPageRange(params: AdminListParams): { readonly offset: number; readonly limit: number } {
  const limit = readCount(params.limit) ?? DEFAULT_LIMIT;
  return { offset: ((readCount(params.page) ?? 1) - 1) * limit, limit };
}

function readCount(value: unknown): number | null {
  const count = readNumber(value);
  return count !== null && Number.isInteger(count) && count > 0 ? count : null;
}
