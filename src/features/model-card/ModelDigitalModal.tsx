import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { t } from '@/core/texts/translations';
import type { ProfileModelDigital } from '@/domain/profile/profile';
import { useAppInsets } from '@/platform/safeArea';
import { getSnapProps, SnapStops } from '@/platform/snapScroll';
import { setAudioMode } from '@/platform/video';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { useConditionalBackNav } from '@/ui/dialogs/useConditionalBackNav';
import { SlideIn } from '@/ui/theme/SlideIn';
import { DarkTheme } from '@/ui/theme/themes';

import { type DigitalPage, getDigitalPages } from './digitalPages';
import { RenderedImage } from './RenderedImage';
import { RenderedVideo } from './RenderedVideo';

interface ModelDigitalModalProps {
  readonly digitals: readonly ProfileModelDigital[];
  /** The one that was pressed. */
  readonly initialDigital: ProfileModelDigital;
  readonly forProfileSlug: string;
  readonly onClose: () => void;
  /** Lets the model clear a mark; loads the digitals again. */
  readonly onRefresh?: () => void;
}

/** A model's digitals, one on each page. */
export function ModelDigitalModal(props: ModelDigitalModalProps) {
  return (
    <DarkTheme>
      <ModelDigitalModalContent {...props} />
    </DarkTheme>
  );
}

const SCREEN_SHARE = 0.92;
const FOOTER_HEIGHT = 70;

function ModelDigitalModalContent(props: ModelDigitalModalProps) {
  const { digitals, initialDigital, forProfileSlug, onClose, onRefresh } = props;
  const { width, height } = useWindowDimensions();
  const { bottom } = useAppInsets();
  useConditionalBackNav({ enabled: false });
  useEffect(() => {
    setAudioMode(true);
    return () => setAudioMode(false);
  }, []);

  return (
    <ContentModal
      accessibilityLabel={t('digitals')}
      handleScroll={false}
      onClose={onClose}
      topSnapPoint="92%"
    >
      {(dismiss: () => void) => (
        <>
          <DigitalPager
            height={height * SCREEN_SHARE - FOOTER_HEIGHT - bottom}
            initialDigital={initialDigital}
            onRefresh={onRefresh}
            pages={getDigitalPages(digitals, forProfileSlug)}
            width={width}
          />
          <View style={[styles.footer, { paddingBottom: bottom }]}>
            <SimpleButton onPress={dismiss} style="outline">
              {t('close')}
            </SimpleButton>
          </View>
        </>
      )}
    </ContentModal>
  );
}

interface DigitalPagerProps {
  readonly pages: readonly DigitalPage[];
  readonly initialDigital: ProfileModelDigital;
  readonly width: number;
  readonly height: number;
  readonly onRefresh?: () => void;
}

const MARGIN = 20;
const GAP = 10;
/** Scrolling has come to rest when no event follows for so long. */
const REST = 120;

function DigitalPager({ pages, initialDigital, width, height, onRefresh }: DigitalPagerProps) {
  const pageWidth = width - 2 * MARGIN;
  const step = pageWidth + GAP;
  const [start] = useState(() =>
    Math.max(
      0,
      pages.findIndex(({ digital }) => digital.id === initialDigital.id),
    ),
  );
  const [active, setActive] = useState(start);
  const scrollRef = useRef<ScrollView>(null);
  const restTimerRef = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(restTimerRef.current), []);
  const [startOffset] = useState({ x: start * step, y: 0, animated: false });
  useLayoutEffect(() => scrollRef.current?.scrollTo(startOffset), [startOffset]);

  const offsets = pages.map((_page, index) => index * step);
  const stops = pages.map(({ digital }, index) => ({ id: digital.shotType, offset: index * step }));

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = Math.round(nativeEvent.contentOffset.x / step);
    clearTimeout(restTimerRef.current);
    restTimerRef.current = setTimeout(() => setActive(Math.min(index, pages.length - 1)), REST);
  };

  return (
    <ScrollView
      {...getSnapProps(offsets, 'x')}
      contentContainerStyle={styles.pages}
      contentOffset={startOffset}
      decelerationRate="fast"
      horizontal
      onScroll={handleScroll}
      ref={scrollRef}
      scrollEventThrottle={50}
      showsHorizontalScrollIndicator={false}
    >
      <SnapStops axis="x" stops={stops} />
      {pages.map((item, index) => {
        const page = { item, layoutWidth: pageWidth, layoutHeight: height - 2 * MARGIN, onRefresh };
        return (
          <SlideIn delay={100} key={item.digital.shotType}>
            {item.kind === 'video' ? (
              <RenderedVideo
                {...page}
                autoPlay={item.digital.id === initialDigital.id}
                isActive={index === active}
              />
            ) : (
              <RenderedImage {...page} />
            )}
          </SlideIn>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pages: { gap: GAP, padding: MARGIN },
  footer: { minHeight: FOOTER_HEIGHT, justifyContent: 'center', paddingHorizontal: MARGIN },
});
