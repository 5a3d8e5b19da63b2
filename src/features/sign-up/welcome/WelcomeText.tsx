import { StyleSheet, View } from 'react-native';

import { WelcomeIcon } from '@/ui/icons/WelcomeIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export function WelcomeText({ title, body }: { readonly title: string; readonly body: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.content}>
      <WelcomeIcon size={120} />
      <Text accessibilityRole="header" center size={30} style={styles.title} weight={600}>
        {title}
      </Text>
      <Text center color={colors.semiMuted} lineHeight={1.4} size={16}>
        {body}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  title: { marginTop: 40, marginBottom: 10 },
});
