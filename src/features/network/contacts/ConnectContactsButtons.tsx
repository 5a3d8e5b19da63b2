import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { LoginButton } from '@/ui/controls/LoginButton';
import { ContactsIcon } from '@/ui/icons/ContactsIcon';
import { useTheme } from '@/ui/theme/themes';

import type { ConnectContactsState } from './useConnectContacts';

type ConnectContactsButtonsProps = Pick<ConnectContactsState, 'connecting' | 'loading' | 'connectContacts'>;

/** Hands over the device's contact book. */
export function ConnectContactsButtons(props: ConnectContactsButtonsProps) {
  const { connecting, loading, connectContacts } = props;
  const { theme, colors } = useTheme();
  const isLight = theme === 'light';
  return (
    <View style={styles.button}>
      <LoginButton
        bg={isLight ? undefined : colors.invertedBg}
        color={isLight ? undefined : colors.invertedFg}
        disabled={loading || connecting}
        icon={<ContactsIcon color={isLight ? colors.fg : colors.invertedFg} size={26} />}
        loading={connecting}
        onPress={() => void connectContacts()}
        style={isLight ? 'outline' : 'filled'}
        textWeight={600}
      >
        {t('connectContacts')}
      </LoginButton>
    </View>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', width: 320, maxWidth: '100%' } });
