import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { WorkFeedProps } from '../WorkFeed';

/** Fewer works than these leave room in which a spinner would only come and go. */
const FEW_WORKS = 15;
const SPINNER_DELAY = 500;

/** What the end of the grid has to say: that more is coming, that it failed, or that there is nothing. */
export function WorkFeedStatus({ works, loading, error, fetchMore, noResultsContent }: WorkFeedProps) {
  const { colors } = useTheme();

  if (error && !loading) {
    return (
      <View style={styles.error}>
        <NiceError
          buttonLabel={fetchMore && t('retry')}
          colors={colors}
          error={error}
          onButtonPress={fetchMore}
        />
      </View>
    );
  }
  if (loading) {
    if (works && works.length <= FEW_WORKS) return null;
    return (
      <View style={styles.spinner}>
        <Spinner2 timeout={works ? undefined : SPINNER_DELAY} />
      </View>
    );
  }
  if (works?.length !== 0) return null;
  return (
    noResultsContent ?? (
      <View style={styles.empty}>
        <Text color={colors.veryMuted} size={30}>
          {t('noResults')}
        </Text>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  error: { alignItems: 'center', paddingVertical: 40 },
  spinner: { paddingVertical: 20 },
  empty: { minHeight: 40, alignItems: 'center', justifyContent: 'center', marginBottom: 60 },
});
