import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { PlayWithCircleIcon } from '@/ui/icons/PlayWithCircleIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

import { GetPublishedHowItWorksVideoModal } from './GetPublishedHowItWorksVideoModal';
import { useShouldShowGetPublishedHowItWorks } from './useShouldShowGetPublishedHowItWorks';

/** Offers members who never submitted anything to see how it works. */
export function HowToSubmitBox({ paddingBottom }: { readonly paddingBottom: number }) {
  const { colors } = useTheme();
  const [shouldShow, hide] = useShouldShowGetPublishedHowItWorks();
  const [isVideoOpen, , openVideo, closeVideo] = useToggleState(false);
  if (!shouldShow) return null;

  return (
    <View style={{ paddingBottom }}>
      <View style={[styles.box, { borderColor: colors.divider }]}>
        <Text center size={16} weight={600}>
          {t('newToSubmissions')}
        </Text>
        <View style={styles.button}>
          <SimpleButton
            accessibilityLabel={t('seeHowItWorks')}
            bg={colors.invertedBg}
            height={40}
            onPress={openVideo}
            style="filled"
          >
            <View style={styles.label}>
              <PlayWithCircleIcon color={colors.invertedFg} size={20} />
              <Text color={colors.invertedFg} size={14} weight={600}>
                {t('seeHowItWorks')}
              </Text>
            </View>
          </SimpleButton>
        </View>
        <Text center color={colors.semiMuted} size={11}>
          {t('poweredByPelgra')}
        </Text>
        <IconButton
          box={36}
          color={colors.semiMuted}
          icon={XThinIcon}
          label={t('dismiss')}
          onPress={hide}
          size={14}
          style={styles.close}
        />
      </View>
      {isVideoOpen ? (
        <DarkTheme>
          <GetPublishedHowItWorksVideoModal onClose={closeVideo} />
        </DarkTheme>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, padding: 20, borderWidth: 1, borderRadius: 10 },
  button: { width: 240, maxWidth: '100%' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  close: { position: 'absolute', top: 0, right: 0 },
});
