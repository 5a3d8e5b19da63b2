import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { config } from '@/core/settings/config';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { useAppInsets } from '@/platform/safeArea';
import { WebPage } from '@/platform/WebPage';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { useTheme } from '@/ui/theme/themes';

const FILM_SHAPE = 0.56;

/** The film that explains how to submit works. */
export function GetPublishedHowItWorksVideoModal({ onClose }: { readonly onClose: () => void }) {
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const insets = useAppInsets();
  const sheetRef = useRef<ContentModalHandle>(null);
  const side = isMobileWidth(width) ? 10 : 30;

  return (
    <ContentModal
      header={
        <SheetTitle size={16} weight={500}>
          {t('howToGetPublished')}
        </SheetTitle>
      }
      onClose={onClose}
      ref={sheetRef}
    >
      <View style={{ paddingHorizontal: side, paddingBottom: insets.bottom || 30 }}>
        <View style={[styles.film, { height: (width - 2 * side) * FILM_SHAPE, backgroundColor: colors.bg }]}>
          <WebPage bg={colors.bg} keepsStorage mayLoad={isFilmAddress} url={config.explainerFilmUrl} />
        </View>
        <SimpleButton onPress={() => sheetRef.current?.dismiss()} style="outline">
          {t('done')}
        </SimpleButton>
      </View>
    </ContentModal>
  );
}

/** The player leads nowhere else. */
function isFilmAddress(url: string): boolean {
  try {
    return new URL(url).origin === new URL(config.explainerFilmUrl).origin;
  } catch {
    return false;
  }
}

const styles = StyleSheet.create({
  film: { marginVertical: 30, borderRadius: 10, overflow: 'hidden' },
});
