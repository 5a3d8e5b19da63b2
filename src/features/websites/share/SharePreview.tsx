import { StyleSheet, View } from 'react-native';

import { WebsitePreviewDesktopAndMobile } from '@/domain/websites/WebsitePreviewDesktopAndMobile';
import { WebsitePreviewEmbed } from '@/domain/websites/WebsitePreviewEmbed';
import type { WebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';

export type WebsiteShareType = 'website' | 'bioLink';

interface SharePreviewProps {
  readonly profileSlug: string;
  readonly shareType: WebsiteShareType;
  readonly templateSettings: WebsiteTemplateSettings;
}

/** What the address leads to; it is only there to be seen. */
export function SharePreview({ profileSlug, shareType, templateSettings }: SharePreviewProps) {
  const pages = { profileSlug, templateSettings };
  return (
    <View style={styles.preview}>
      {shareType === 'website' ? (
        <WebsitePreviewDesktopAndMobile {...pages} page="home" width={258} />
      ) : (
        <View style={[styles.phone, { backgroundColor: templateSettings.color1 }]}>
          <WebsitePreviewEmbed {...pages} bg={templateSettings.color1} page="links" windowWidth={375} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  preview: { height: 200, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  phone: {
    width: 100,
    height: 200,
    overflow: 'hidden',
    borderRadius: 10,
    boxShadow: '0 4px 10px rgba(0, 0, 0, 0.1)',
  },
});
