import { type Ref, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { config } from '@/core/settings/config';
import { WebPage } from '@/platform/WebPage';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { darkColors } from '@/ui/theme/palette';

/** The page has its last picture a moment after it says that it is there. */
const PAINT_MS = 200;

interface ProfileApprovedStoryGraphicProps {
  readonly slug: string;
  readonly width: number;
  readonly height: number;
  readonly ref?: Ref<View>;
  /** Called once, also when the page could not be had. */
  readonly onLoad: () => void;
}

/** The profile as a picture for a story; the web site draws it. */
export function ProfileApprovedStoryGraphic(props: ProfileApprovedStoryGraphicProps) {
  const { slug, width, height, ref } = props;
  const [hasEnded, setHasEnded] = useState(false);
  const url = `${config.appUrl}/${encodeURIComponent(slug)}/approved-story`;
  const tell = useEffectEvent(() => props.onLoad());
  useEffect(() => {
    if (!hasEnded) return undefined;
    const timer = setTimeout(() => tell(), PAINT_MS);
    return () => clearTimeout(timer);
  }, [hasEnded]);

  return (
    <View collapsable={false} ref={ref} style={[styles.page, { width, height }]}>
      <WebPage
        bg={darkColors.bg}
        isCapturable
        mayLoad={(address) => address === url}
        onLoadEnd={() => setHasEnded(true)}
        url={url}
      />
      {hasEnded ? null : (
        <View style={[styles.cover, styles.page]}>
          <Spinner2 />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: darkColors.bg, pointerEvents: 'none' },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
