import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { type ButtonStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { WorkPreferencesFormModal } from './WorkPreferencesFormModal';

interface WorkPreferencesPromptBannerProps {
  readonly paddingLeft: number;
  readonly buttonStyle?: ButtonStyle;
}

/** Asks a member which work they look for, where they look for it. */
export function WorkPreferencesPromptBanner(props: WorkPreferencesPromptBannerProps) {
  const { paddingLeft, buttonStyle = 'primary' } = props;
  const { colors } = useTheme();
  const session = useSession();
  const [isOpen, , open, close] = useToggleState(false);
  if (!isLoggedIn(session)) return null;

  return (
    <View style={{ paddingHorizontal: paddingLeft }}>
      <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
        <View style={styles.column}>
          <Text center size={20} weight={600}>
            {t('getHired')}
          </Text>
          <Text center color={colors.semiMuted} lineHeight={1.4} size={14}>
            {t('tellUsWhatYoureLookingFor')}
          </Text>
          <View style={styles.button}>
            <SimpleButton height={36} onPress={open} style={buttonStyle} textSize={14} textWeight={600}>
              {t('setYourPreferences')}
            </SimpleButton>
          </View>
        </View>
      </View>
      {isOpen ? <WorkPreferencesFormModal account={session} onClose={close} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', padding: 20, borderRadius: 10 },
  column: { alignItems: 'center', gap: 10, maxWidth: 300 },
  button: { width: 240, marginTop: 10 },
});
