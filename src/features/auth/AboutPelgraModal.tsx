import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CommunityFigures } from '@/domain/profile/CommunityFigures';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { HeroCardShade } from '@/ui/media/HeroCard';
import { ImageAsset } from '@/ui/media/ImageAsset';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Tells a visitor in a few lines what this is, and how many are here. */
export function AboutPelgraModal({ onClose }: { readonly onClose: () => void }) {
  const sheetRef = useRef<ContentModalHandle>(null);
  const { colors } = useTheme();
  const { bottom } = useAppInsets();

  return (
    <ContentModal
      accessibilityLabel={t('aboutPelgra')}
      footer={
        <View style={[styles.footer, { paddingBottom: 10 + bottom }]}>
          <SimpleButton onPress={() => sheetRef.current?.dismiss()} style="outline">
            {t('done')}
          </SimpleButton>
        </View>
      }
      handleScroll={false}
      onClose={onClose}
      ref={sheetRef}
      topSnapPoint="92%"
    >
      <View style={styles.picture}>
        <ImageAsset height="100%" name="aboutFashionShoot" resizeMode="cover" width="100%" />
        <View style={styles.shade}>
          <HeroCardShade shadeOpacity={1} />
        </View>
      </View>
      <View style={styles.texts}>
        <Text accessibilityRole="header" lineHeight={1.4} size={18} weight={600}>
          {t('aboutPelgra')}
        </Text>
        <Text color={colors.semiMuted} lineHeight={1.4} size={16} style={styles.paragraph}>
          {`${t('aboutPelgraPurpose')}\n\n${t('aboutPelgraFree')}`}
        </Text>
        <View style={styles.figures}>
          <CommunityFigures labelSize={14} size={18} />
        </View>
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    flexShrink: 1, // on a low screen the words need the room
    aspectRatio: 3 / 2,
    marginTop: -30,
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    opacity: 0.9,
  },
  shade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 150 },
  texts: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    marginTop: -30,
    paddingHorizontal: 20,
    paddingBottom: 30,
  },
  paragraph: { marginTop: 20 },
  figures: { width: '100%', maxWidth: 300, alignSelf: 'center', marginTop: 40 },
  footer: { paddingHorizontal: 20, paddingTop: 5 },
});
