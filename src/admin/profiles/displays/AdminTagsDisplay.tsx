import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export function AdminTagsDisplay({ adminTags }: { readonly adminTags: readonly string[] }) {
  const { colors } = useTheme();
  if (adminTags.length === 0) return <Text>{t('none')}</Text>;
  return (
    <View style={styles.tags}>
      {adminTags.map((tag, index) => (
        <View key={`${index} ${tag}`} style={[styles.tag, { backgroundColor: colors.panel3 }]}>
          <Text size={12}>{tag}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10 },
});
