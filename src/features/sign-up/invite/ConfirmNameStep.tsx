import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { Headshot } from '@/features/people/headshot/Headshot';
import { ButtonIcon } from '@/ui/controls/ButtonIcon';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ConfirmNameStepProps {
  readonly profile: Profile;
  /** There is nobody else whom the visitor could be. */
  readonly isSingle: boolean;
  readonly onConfirm: () => void;
  readonly onDecline: () => void;
}

/** Lets the visitor say that they are who the inviter means. */
export function ConfirmNameStep({ profile, isSingle, onConfirm, onDecline }: ConfirmNameStepProps) {
  const { colors } = useTheme();
  return (
    <StartStepLayout minHeight={0} slide="confirmName">
      <View style={styles.content}>
        <StartStepHeading title={t(isSingle ? 'isThisYou' : 'confirmYourName')} />
        <Pressable
          accessibilityLabel={profile.fullName}
          accessibilityRole="button"
          onPress={onConfirm}
          style={({ pressed }) => [
            styles.card,
            { backgroundColor: colors.panel2 },
            pressed && styles.pressed,
          ]}
        >
          <View style={[styles.picture, { backgroundColor: colors.headshotMissingBg }]}>
            {profile.headshotUuid ? (
              <Headshot profile={profile} size={60} />
            ) : (
              <ProfileIcon color={colors.semiMuted} size={30} />
            )}
          </View>
          <Text color={colors.fg} size={20} style={styles.name} weight={600}>
            {profile.fullName}
          </Text>
        </Pressable>
        <View style={styles.buttons}>
          <SimpleButton
            extraContent={
              <ButtonIcon>
                <CheckThickIcon color={colors.defaultButtonFg} size={20} />
              </ButtonIcon>
            }
            onPress={onConfirm}
            style="primary"
            textWeight={600}
          >
            {t(isSingle ? 'yesThisIsMe' : 'confirm')}
          </SimpleButton>
          <SimpleButton
            extraContent={
              <ButtonIcon>
                <EditIcon color={colors.fg} size={20} />
              </ButtonIcon>
            }
            onPress={onConfirm}
            style="outline"
          >
            {t('thisIsMeButTheresATypo')}
          </SimpleButton>
          {isSingle ? <UnderlineButton onPress={onDecline}>{t('noThisIsNotMe')}</UnderlineButton> : null}
        </View>
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 30 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 15, borderRadius: 20 },
  picture: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 30,
  },
  name: { flex: 1 },
  pressed: { opacity: 0.75 },
  buttons: { gap: 10 },
});
