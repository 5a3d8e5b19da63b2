import { IdentificationCardIcon } from 'phosphor-react-native/src/icons/IdentificationCard';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getModelCheckupRoute } from '@/navigation/routeHelpers';
import { useAppInsets } from '@/platform/safeArea';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

interface ModelCheckupProps {
  readonly profile: Pick<Profile, 'slug'>;
  readonly onClose: () => void;
}

/** Asks a model to look over the model card. */
export function ModelCheckupModal({ profile, onClose }: ModelCheckupProps) {
  return (
    <DarkTheme>
      <ContentModal accessibilityLabel={t('checkupTitle')} onClose={onClose}>
        {(dismiss: () => void) => (
          // Nothing asks for the checkup over the checkup itself: the sheet has no time to slide away.
          <ModelCheckupContent onClose={dismiss} onContinue={onClose} profile={profile} />
        )}
      </ContentModal>
    </DarkTheme>
  );
}

interface ModelCheckupContentProps extends ModelCheckupProps {
  /** Called in place of `onClose` when the checkup opens. */
  readonly onContinue?: () => void;
}

export function ModelCheckupContent(props: ModelCheckupContentProps) {
  const { profile, onClose, onContinue = onClose } = props;
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const paddingHorizontal = isMobileWidth(useWindowDimensions().width) ? 15 : 30;
  return (
    <View style={[styles.column, { paddingHorizontal, paddingBottom: bottom + 20 }]}>
      <View style={styles.words}>
        <IdentificationCardIcon color="#b780ff" size={80} weight="duotone" />
        <Text accessibilityRole="header" center color={colors.fg} lineHeight={1.3} size={24} weight={600}>
          {t('checkupPrompt')}
        </Text>
        <Text center color={colors.semiMuted} lineHeight={1.4} size={16}>
          {t('checkupPromptHint')}
        </Text>
      </View>
      <ButtonLink
        buttonStyle="primary"
        onPress={onContinue}
        {...getModelCheckupRoute({ slug: profile.slug })}
      >
        {t('continueToCheckup')}
      </ButtonLink>
      <UnderlineButton onPress={onClose}>{t('skipForNow')}</UnderlineButton>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 6, paddingTop: 30 },
  words: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, paddingBottom: 20 },
});
