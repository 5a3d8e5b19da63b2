import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { getBioLinkUrl, getProfileWebsiteUrl } from '@/domain/links/websiteAddresses';
import { MeasureView } from '@/ui/controls/MeasureView';
import { useTheme } from '@/ui/theme/themes';

import { getPreviewAddress, type PreviewedPage } from './previewAddress';
import { getServedAddress } from './servedAddress';
import { WebViewEmbed } from './WebViewEmbed';

export interface WebsitePreviewEmbedProps extends PreviewedPage {
  /** How wide a window the page is laid out for, whatever size it is shown at. */
  readonly windowWidth: number;
  /** Behind the page. */
  readonly bg?: string;
  readonly usePostMessageNavigation?: boolean;
  readonly onMessage?: (message: unknown) => void;
  /** Called once, when the frame stands; the page may still be on its way. */
  readonly onRendered?: () => void;
}

/** A member's public page in small. It fills its parent. */
export function WebsitePreviewEmbed(props: WebsitePreviewEmbedProps) {
  const { windowWidth, bg, usePostMessageNavigation, onMessage, onRendered, ...previewed } = props;
  const { colors } = useTheme();
  const { profileSlug } = previewed;
  // A member's links lead to pages that have nothing to show here, nor to tell the app.
  const ownPages = [getProfileWebsiteUrl(profileSlug), getBioLinkUrl(profileSlug)].map(getServedAddress);

  return (
    <MeasureView style={[styles.frame, { backgroundColor: bg ?? colors.panel0 }]}>
      {({ width, height }) => {
        const scale = width / windowWidth;
        return (
          <View style={[styles.page, { width: windowWidth, height: height / scale, transform: [{ scale }] }]}>
            <WebViewEmbed
              mayLoad={(address) => ownPages.some((page) => address.startsWith(page))}
              onMessage={onMessage}
              url={getServedAddress(getPreviewAddress(previewed))}
              usePostMessageNavigation={usePostMessageNavigation}
            />
            <RenderCallback onRendered={onRendered} />
          </View>
        );
      }}
    </MeasureView>
  );
}

function RenderCallback({ onRendered }: Pick<WebsitePreviewEmbedProps, 'onRendered'>) {
  const tell = useEffectEvent(() => onRendered?.());
  useEffect(() => tell(), []);
  return null;
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  page: { transformOrigin: 'top left' },
});
