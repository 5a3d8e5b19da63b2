import { ChatCircleDotsIcon } from 'phosphor-react-native/src/icons/ChatCircleDots';
import { DotsThreeIcon } from 'phosphor-react-native/src/icons/DotsThree';
import { EnvelopeSimpleIcon } from 'phosphor-react-native/src/icons/EnvelopeSimple';
import { FacebookLogoIcon } from 'phosphor-react-native/src/icons/FacebookLogo';
import { LinkIcon } from 'phosphor-react-native/src/icons/Link';
import { MessengerLogoIcon } from 'phosphor-react-native/src/icons/MessengerLogo';
import { TwitterLogoIcon } from 'phosphor-react-native/src/icons/TwitterLogo';
import { WhatsappLogoIcon } from 'phosphor-react-native/src/icons/WhatsappLogo';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

const DRAWINGS = {
  copyLink: { Icon: LinkIcon, bg: '#4c5366' },
  messages: { Icon: ChatCircleDotsIcon, bg: '#12ae7f' },
  email: { Icon: EnvelopeSimpleIcon, bg: '#4299e1' },
  twitter: { Icon: TwitterLogoIcon, bg: '#1d9bf0' },
  whatsApp: { Icon: WhatsappLogoIcon, bg: '#25d366' },
  messenger: { Icon: MessengerLogoIcon, bg: '#8a3ffc' },
  facebook: { Icon: FacebookLogoIcon, bg: '#1877f2' },
  more: { Icon: DotsThreeIcon, bg: null },
} as const;

export type ShareTarget = keyof typeof DRAWINGS;

/** The round sign of a place to share to. */
export function ShareTargetIcon({ target, size }: { readonly target: ShareTarget; readonly size: number }) {
  const { colors } = useTheme();
  const { Icon, bg } = DRAWINGS[target];
  return (
    <View style={[styles.circle, { width: size, height: size, backgroundColor: bg ?? colors.panel4 }]}>
      <Icon color={colors.defaultButtonFg} size={size * 0.5333} weight="regular" />
    </View>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
