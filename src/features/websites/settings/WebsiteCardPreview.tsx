import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { WebsitePreviewDesktopAndMobile } from '@/domain/websites/WebsitePreviewDesktopAndMobile';
import { WebsitePreviewEmbed } from '@/domain/websites/WebsitePreviewEmbed';
import type { WebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const WIDTH = 320;
/** What the settings keep free on both sides of a narrower phone. */
const SIDES = 40;

interface WebsiteCardPreviewProps {
  readonly profileSlug: string;
  readonly templateSettings: WebsiteTemplateSettings;
  readonly page: 'home' | 'links';
  readonly isOn: boolean;
  readonly animate?: boolean;
  /** What a press does; nothing while the page is off. */
  readonly label: string;
  readonly onPress: () => void;
}

/** A member's page in small: the press belongs to the card, not to the page. */
export function WebsiteCardPreview(props: WebsiteCardPreviewProps) {
  const { profileSlug, templateSettings, page, isOn, animate = false, label, onPress } = props;
  const { colors } = useTheme();
  const width = Math.min(WIDTH, useWindowDimensions().width - SIDES);
  const pages = { profileSlug, templateSettings, page };

  return (
    <Pressable
      accessibilityLabel={isOn ? label : undefined}
      accessibilityRole={isOn ? 'button' : undefined}
      disabled={!isOn}
      onPress={onPress}
    >
      <View style={[styles.preview, { width }, !isOn && styles.off]}>
        {page === 'home' ? (
          <WebsitePreviewDesktopAndMobile {...pages} animate={animate} width={width} />
        ) : (
          <View style={[styles.phone, { backgroundColor: templateSettings.color1 }]}>
            <WebsitePreviewEmbed {...pages} bg={templateSettings.color1} windowWidth={375} />
          </View>
        )}
      </View>
      {isOn ? null : (
        <View style={styles.cover}>
          <View style={[styles.label, { backgroundColor: colors.bg, borderColor: colors.divider }]}>
            <Text weight={500}>{t('notActivated')}</Text>
          </View>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  preview: {
    height: 248,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  off: { opacity: 0.4 },
  phone: {
    width: 124,
    height: 248,
    overflow: 'hidden',
    borderRadius: 10,
    boxShadow: '0 4px 10px rgba(0, 0, 0, 0.1)',
  },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  label: { paddingVertical: 6, paddingHorizontal: 14, borderWidth: 1, borderRadius: 16 },
});
