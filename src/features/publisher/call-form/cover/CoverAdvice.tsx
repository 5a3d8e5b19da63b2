import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getHelpCenterUrl, PUB_CALL_FOR_WORK_COVER_IMAGE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export function CoverAdvice() {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <InfoCircleOutlineIcon color={colors.semiMuted} size={16} />
      <View style={styles.texts}>
        <Text color={colors.semiMuted} lineHeight={1.4}>
          {t('useSinglePhotoWithoutGraphicsOrText')}
        </Text>
        <Link hitSlop={12} href={getHelpCenterUrl(PUB_CALL_FOR_WORK_COVER_IMAGE_ARTICLE_ID)}>
          <Text color={colors.semiMuted} lineHeight={1.4} textDecoration="underline">
            {t('learnMoreRegularCase')}
          </Text>
        </Link>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  texts: { flexShrink: 1, gap: 2 },
});
