import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Gradient } from '@/platform/Gradient';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { SimpleModal } from '@/ui/dialogs/SimpleModal';
import { darkColors, getTransparentColor, lightColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { WebsitePreviewEmbed } from './WebsitePreviewEmbed';
import { TEMPLATE_PALETTE, type WebsiteTemplateSettings } from './websiteTemplateSettings';

interface FullScreenPreviewProps {
  readonly profileSlug: string;
  readonly templateSettings: WebsiteTemplateSettings;
  readonly page: string;
  readonly onClose: () => void;
}

/** The page as visitors see it on their phones. */
export function FullScreenPreview({ profileSlug, templateSettings, page, onClose }: FullScreenPreviewProps) {
  const { width } = useWindowDimensions();
  const { top, bottom } = useAppInsets();
  const { white, offWhite } = TEMPLATE_PALETTE;
  const isLight = [white, offWhite].some((color) => color === templateSettings.color1);
  const colors = isLight ? lightColors : darkColors;

  return (
    <SimpleModal accessibilityLabel={t('websitePreview')} bg={colors.bg} onClose={onClose}>
      {(close) => (
        <View style={styles.column}>
          <View style={[styles.header, { height: top + 40, paddingTop: top }]}>
            <Text accessibilityRole="header" color={colors.fg} size={14} weight={600}>
              {t('websitePreview')}
            </Text>
          </View>
          <View style={styles.page}>
            <WebsitePreviewEmbed
              bg={templateSettings.color1}
              page={page}
              profileSlug={profileSlug}
              templateSettings={templateSettings}
              windowWidth={width}
            />
            <Gradient colors={[getTransparentColor(colors.bg, 0), colors.bg]} style={styles.fade} />
          </View>
          <View style={[styles.footer, { height: bottom + 60, paddingBottom: bottom }]}>
            <SimpleButton
              color={colors.fg}
              customStyle={styles.button}
              height={40}
              onPress={close}
              outlineColor={colors.outlineButtonBorder}
              style="outline"
              textSize={14}
            >
              {t('closePreview')}
            </SimpleButton>
          </View>
        </View>
      )}
    </SimpleModal>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  header: { alignItems: 'center', justifyContent: 'center' },
  page: { flex: 1, borderTopLeftRadius: 14, borderTopRightRadius: 14, overflow: 'hidden' },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 20, pointerEvents: 'none' },
  footer: { alignItems: 'center', justifyContent: 'center' },
  button: { width: 200 },
});
