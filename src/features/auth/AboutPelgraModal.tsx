import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CommunityFigures } from '@/domain/profile/CommunityFigures';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal, type ContentModalHandle, ContentModalScrollView } from '@/ui/dialogs/ContentModal';
import { HeroCardShade } from '@/ui/media/HeroCard';
import { ImageAsset } from '@/ui/media/ImageAsset';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const PICTURE_SHAPE = 3 / 2;

/** Tells a visitor in a few lines what this is, and how many are here. */
export function AboutPelgraModal({ onClose }: { readonly onClose: () => void }) {
  const sheetRef = useRef<ContentModalHandle>(null);
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const { width } = useWindowDimensions();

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
      <View style={[styles.picture, { height: width / PICTURE_SHAPE }]}>
        <ImageAsset height="100%" name="aboutFashionShoot" resizeMode="cover" width="100%" />
        <View style={styles.shade}>
          <HeroCardShade shadeOpacity={1} />
        </View>
      </View>
      <ContentModalScrollView contentContainerStyle={styles.texts} style={styles.scroller}>
        <Text accessibilityRole="header" lineHeight={1.4} size={18} weight={600}>
          {t('aboutPelgra')}
        </Text>
        <Text color={colors.semiMuted} lineHeight={1.4} size={16} style={styles.paragraph}>
          {`${t('aboutPelgraPurpose')}\n\n${t('aboutPelgraFree')}`}
        </Text>
        <View style={styles.figures}>
          <CommunityFigures labelSize={14} size={18} />
        </View>
      </ContentModalScrollView>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    flexShrink: 1000, // on a low screen the words need the room
    minHeight: 120,
    marginTop: -30,
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    opacity: 0.9,
  },
  shade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 150 },
  scroller: { marginTop: -30 },
  texts: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: 20,
    paddingBottom: 30,
  },
  paragraph: { marginTop: 20 },
  figures: { width: '100%', maxWidth: 300, alignSelf: 'center', marginTop: 40 },
  footer: { paddingHorizontal: 20, paddingTop: 5 },
});
