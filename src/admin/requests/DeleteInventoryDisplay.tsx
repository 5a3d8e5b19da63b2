import { StyleSheet, View } from 'react-native';

import { camelCaseToTitleCase, formatNumber } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';

import { type InventoryParams, useDeleteInventoryFetcher } from './useDeleteInventoryFetcher';

/** How much of what would go. */
export function DeleteInventoryDisplay(props: InventoryParams) {
  const { req, refresh } = useDeleteInventoryFetcher(props.slug, props.canDelete, props.deletingSubmissions);
  return (
    <LoadingContent req={{ ...req, error: req.loading ? null : req.error, refresh: () => refresh() }}>
      {(inventory) => {
        const counts = (Object.entries(inventory) as [string, number][]).filter(([, count]) => count > 0);
        return (
          <View style={styles.rows}>
            {counts.length === 0 ? <Text size={14}>{t('none')}</Text> : null}
            {counts.map(([name, count]) => (
              <InventoryRow
                count={count}
                key={name}
                label={camelCaseToTitleCase(name.replace('Count', ''))}
              />
            ))}
          </View>
        );
      }}
    </LoadingContent>
  );
}

function InventoryRow({ label, count }: { readonly label: string; readonly count: number }) {
  return (
    <Text size={14}>
      {`${label}: `}
      <Text weight={600}>{formatNumber(count)}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({ rows: { gap: 8 } });
