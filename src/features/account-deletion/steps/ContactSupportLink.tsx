import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContactRoute } from '@/navigation/routeHelpers';
import { TextLink } from '@/ui/navigation/Link';
import { useTheme } from '@/ui/theme/themes';

interface ContactSupportLinkProps {
  /** What the message will be about. */
  readonly subject: string;
  readonly size?: number;
}

export function ContactSupportLink({ subject, size = 14 }: ContactSupportLinkProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <TextLink
        {...getContactRoute({ subject, path: '' })}
        color={colors.mutedText}
        hitSlop={15}
        size={size}
        textDecoration="underline"
      >
        {t('contactSupport')}
      </TextLink>
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', paddingVertical: 10 } });
