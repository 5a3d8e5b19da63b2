import { StyleSheet } from 'react-native';

import { Alert } from '@/ui/theme/Alert';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface LoginNoticeProps {
  readonly title: string;
  readonly titleSize?: number;
  readonly message: string;
}

/** What became of a link, said in a few words. */
export function LoginNotice({ title, titleSize = 20, message }: LoginNoticeProps) {
  const { colors } = useTheme();
  return (
    <Alert says={`${title}. ${message}`} style={styles.notice}>
      <Text accessibilityRole="header" center size={titleSize} weight={600}>
        {title}
      </Text>
      <Text center color={colors.semiMuted} lineHeight={1.4} size={16} style={styles.message}>
        {message}
      </Text>
    </Alert>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 15 },
  message: { maxWidth: 250 },
});
