import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { InertView } from '@/platform/InertView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { ContactLink } from '@/ui/navigation/ContactLink';
import { useTheme } from '@/ui/theme/themes';

import { useOnPressLink } from './useOnPressLink';

export function ContactLinkEmbed({ subject }: { readonly subject: string }) {
  const { colors } = useTheme();
  return (
    <ContactLink accessibilityLabel={t('contactSupport')} onPress={useOnPressLink()} subject={subject}>
      <InertView inert style={[styles.card, { backgroundColor: colors.panel1 }]}>
        <View style={[styles.icon, { backgroundColor: colors.panel2 }]}>
          <InboxIcon color={colors.fg} size={40} />
        </View>
        <SimpleButton height={40} style="filled">
          {t('contactSupport')}
        </SimpleButton>
      </InertView>
    </ContactLink>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 300,
    height: 150,
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    borderRadius: 8,
  },
  icon: { width: 70, height: 70, alignItems: 'center', justifyContent: 'center', borderRadius: 35 },
});
