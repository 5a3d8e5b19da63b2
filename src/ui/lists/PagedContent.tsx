import type { ReactNode } from 'react';

import { t } from '@/core/texts/translations';
import { LoadingContent } from '@/ui/theme/LoadingContent';
import { NiceError } from '@/ui/theme/NiceError';
import { useTheme } from '@/ui/theme/themes';

import type { PaginatedFetcherResult } from './usePaginatedFetcher';

interface PagedContentProps<TItem> {
  readonly list: Pick<PaginatedFetcherResult<TItem>, 'req' | 'fetchMore' | 'refresh'>;
  readonly children: (items: readonly TItem[]) => ReactNode;
}

/** A list that is part of a longer page: what it holds stays in sight when a later page of it fails. */
export function PagedContent<TItem>({ list, children }: PagedContentProps<TItem>) {
  const { colors } = useTheme();
  const { data, error, loading } = list.req;
  return (
    <LoadingContent onRetry={() => list.refresh()} req={{ data, error: data ? null : error }}>
      {(items) => (
        <>
          {children(items)}
          {error && !loading ? (
            <NiceError
              buttonLabel={t('retry')}
              colors={colors}
              error={error}
              onButtonPress={list.fetchMore}
            />
          ) : null}
        </>
      )}
    </LoadingContent>
  );
}
