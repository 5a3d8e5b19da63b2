import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { EmptyTab } from '@/ui/lists/EmptyTab';
import type { PaginatedFetcherResult } from '@/ui/lists/usePaginatedFetcher';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ReviewResultsProps<Item> {
  readonly list: PaginatedFetcherResult<Item>;
  readonly children: (items: readonly Item[]) => ReactNode;
}

/** How much there is to look through, and the list itself. A page that fails takes its place. */
export function ReviewResults<Item>({ list, children }: ReviewResultsProps<Item>) {
  const { colors } = useTheme();
  const { req, total, refresh } = list;
  return (
    <LoadingContent onRetry={() => refresh()} req={req}>
      {(items) =>
        items.length > 0 ? (
          <View style={styles.results}>
            <Text color={colors.semiMuted} size={14}>
              {t('countResults', { count: total ?? items.length })}
            </Text>
            {children(items)}
          </View>
        ) : (
          <EmptyTab text={t('noResults')} />
        )
      }
    </LoadingContent>
  );
}

const styles = StyleSheet.create({ results: { gap: 15 } });
