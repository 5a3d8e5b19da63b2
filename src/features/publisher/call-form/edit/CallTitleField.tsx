import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { LabelText } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { getHelpCenterUrl, PUB_CALL_FOR_WORK_TITLE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** The field begins right below. */
const TIPS_SLOP = { top: 22, right: 12, bottom: 6, left: 12 };

interface CallTitleFieldProps {
  readonly title: string;
  readonly error: unknown;
  readonly onChange: (title: string) => void;
}

export function CallTitleField({ title, error, onChange }: CallTitleFieldProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.field}>
      <View style={styles.label}>
        <LabelText>{t('title')}</LabelText>
        <Link hitSlop={TIPS_SLOP} href={getHelpCenterUrl(PUB_CALL_FOR_WORK_TITLE_ARTICLE_ID)}>
          <Text color={colors.semiMuted} textDecoration="underline">
            {t('tips')}
          </Text>
        </Link>
      </View>
      <Input
        accessibilityLabel={t('title')}
        error={error}
        onChange={onChange}
        placeholder={t('callTitlePlaceholder')}
        value={title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
