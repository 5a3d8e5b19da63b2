import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { WebsitePreviewEmbed, type WebsitePreviewEmbedProps } from './WebsitePreviewEmbed';

const DESKTOP = { windowWidth: 1300, radius: 4, delay: 300 };
const PHONE = { windowWidth: 375, radius: 10, delay: 500 };

type PreviewedPages = Omit<WebsitePreviewEmbedProps, 'windowWidth' | 'bg'>;

interface WebsitePreviewDesktopAndMobileProps extends PreviewedPages {
  /** Of the whole box. */
  readonly width: number;
  readonly desktopThumbWidth?: number;
  readonly mobileThumbWidth?: number;
  readonly showShadow?: boolean;
  readonly borderWidth?: number;
  /** Lets the pages be touched. */
  readonly allowInteraction?: boolean;
  /** `false` lets the frames stand where they are from the start. */
  readonly animate?: boolean;
  readonly mobileOnly?: boolean;
  /** When the phone shows another page. */
  readonly mobilePage?: string;
}

/** A member's public pages on a desktop, with a phone in front of it. */
export function WebsitePreviewDesktopAndMobile(props: WebsitePreviewDesktopAndMobileProps) {
  const {
    width,
    desktopThumbWidth,
    mobileThumbWidth,
    showShadow,
    borderWidth,
    allowInteraction,
    animate,
    mobileOnly,
    mobilePage,
    onRendered,
    ...pages
  } = props;
  const desktopWidth = desktopThumbWidth || 0.9375 * width;
  const desktopHeight = 0.76 * desktopWidth;
  const phoneWidth = mobileThumbWidth || desktopHeight / 2.3;
  const frame = { animate, borderWidth, showShadow };

  return (
    <View style={{ width, height: 0.775 * width, pointerEvents: allowInteraction ? 'auto' : 'none' }}>
      {mobileOnly ? null : (
        <PreviewFrame
          {...frame}
          device={DESKTOP}
          pages={pages}
          style={{ width: desktopWidth, height: desktopHeight }}
        />
      )}
      <PreviewFrame
        {...frame}
        device={PHONE}
        pages={{ ...pages, page: mobilePage || pages.page, onRendered }}
        style={[{ width: phoneWidth, height: 2 * phoneWidth }, mobileOnly ? styles.centered : styles.corner]}
      />
    </View>
  );
}

interface PreviewFrameProps extends Pick<
  WebsitePreviewDesktopAndMobileProps,
  'animate' | 'borderWidth' | 'showShadow'
> {
  readonly device: typeof DESKTOP;
  readonly pages: PreviewedPages;
  readonly style: StyleProp<ViewStyle>;
}

function PreviewFrame({ device, pages, animate, borderWidth, showShadow, style }: PreviewFrameProps) {
  const { theme, colors } = useTheme();
  const { windowWidth, radius, delay } = device;
  const bg = pages.templateSettings?.color1 ?? colors.bg;

  return (
    <SlideIn active={animate !== false} amount={20} delay={delay} direction="up" style={style}>
      <View
        style={[
          styles.frame,
          { borderRadius: radius, backgroundColor: bg },
          showShadow !== false && styles.shadow,
        ]}
      >
        <View
          style={[
            styles.screen,
            { borderRadius: radius, borderColor: theme === 'light' ? colors.veryMuted : colors.panel1 },
            typeof borderWidth === 'number' && { borderWidth },
          ]}
        >
          <WebsitePreviewEmbed {...pages} bg={bg} windowWidth={windowWidth} />
        </View>
      </View>
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 0, bottom: 0 },
  centered: { alignSelf: 'center' },
  frame: { flex: 1 },
  shadow: { boxShadow: '0 4px 10px rgba(0, 0, 0, 0.1)' },
  screen: { flex: 1, overflow: 'hidden' },
});
