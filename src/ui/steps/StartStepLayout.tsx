import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import type { RouteRecord } from '@/navigation/routeNames';
import { useWayBack } from '@/navigation/useWayBack';
import { Gradient } from '@/platform/Gradient';
import { IconButton } from '@/ui/controls/IconButton';
import { OpenParts, OpenPartsContext } from '@/ui/controls/openParts';
import { useConditionalBackNav } from '@/ui/dialogs/useConditionalBackNav';
import { BackIcon } from '@/ui/icons/BackIcon';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';
import { SlideIn } from '@/ui/theme/SlideIn';

import { StartStepButtons, type StartStepButtonsProps } from './StartStepButtons';
import { StartStepContent, type StartStepContentProps } from './StartStepContent';
import { StartStepSlide } from './StartStepSlide';

const TALL = 740;

interface StartStepLayoutProps extends StartStepContentProps {
  /** Without buttons there is no room for them either: a press on a choice answers the step. */
  readonly buttons?: ReactNode;
  readonly canGoBack?: boolean;
  /** Where the back button leads when the app has nothing to go back to. */
  readonly backFallbackRoute?: RouteRecord;
  /** The content starts afresh when this changes. `false` draws it without a container of its own. */
  readonly slide?: string | number | boolean | null;
  readonly slideDirection?: 'left' | 'up';
  readonly scrollToFocusedInput?: boolean;
  readonly hideScroll?: boolean;
  /** Fills the frame behind everything else. */
  readonly bgContent?: ReactNode;
  /** In the middle of the header. */
  readonly logo?: ReactNode;
  readonly headerRightContent?: ReactNode;
  readonly maxShellWidth?: number;
  readonly maxHeight?: number;
  readonly maxButtonWidth?: number;
  readonly buttonsMinHeight?: number;
  readonly buttonsPaddingBottom?: StartStepButtonsProps['paddingBottom'];
  /** For keyboards that push the buttons up; the phone's lies over them. */
  readonly showKeyboardSpacerBelowButtons?: boolean;
}

/**
 * The frame of one step of a wizard. Give each step a `key` of its own: the next one then starts at the top, and its
 * buttons fade in.
 */
export function StartStepLayout(props: StartStepLayoutProps) {
  const { buttons, slide, slideDirection = 'left', bgContent, headerRightContent } = props;
  const { maxShellWidth = 550, maxHeight = 720 } = props;
  const window = useWindowDimensions();
  const isFramed = !isMobileWidth(window.width) && window.height > TALL;
  const content = <StartStepContent {...props} />;
  const [parts] = useState(() => new OpenParts());

  return (
    <OpenPartsContext value={parts}>
      <View style={[styles.screen, isFramed && styles.roomAround]}>
        <View style={[styles.shell, isFramed && [styles.frame, { maxWidth: maxShellWidth, maxHeight }]]}>
          {bgContent ? <View style={styles.background}>{bgContent}</View> : null}
          <View style={styles.column}>
            <ScrollViewWithContext
              contentContainerStyle={styles.scrollContent}
              keyboardDismissMode="interactive"
              keyboardShouldPersistTaps="handled"
              scrollToFocusedInput={props.scrollToFocusedInput ?? true}
              showsVerticalScrollIndicator={!props.hideScroll}
              style={styles.scroll}
            >
              {slide === false ? (
                content
              ) : (
                <StartStepSlide direction={slideDirection} key={String(slide)} style={styles.slide}>
                  {content}
                </StartStepSlide>
              )}
            </ScrollViewWithContext>
            {buttons ? (
              <StartStepButtons
                hasFade={!bgContent}
                maxWidth={props.maxButtonWidth}
                minHeight={props.buttonsMinHeight}
                paddingBottom={props.buttonsPaddingBottom}
                paddingHorizontal={props.paddingHorizontal}
              >
                {buttons}
              </StartStepButtons>
            ) : null}
          </View>
          {bgContent ? null : <TopFade />}
          {props.logo ? <LogoBand>{props.logo}</LogoBand> : null}
          <BackButton backFallbackRoute={props.backFallbackRoute} canGoBack={props.canGoBack} />
          {headerRightContent ? <HeaderControl>{headerRightContent}</HeaderControl> : null}
        </View>
      </View>
    </OpenPartsContext>
  );
}

/** What is scrolled goes out before it comes under the controls at the top. */
function TopFade() {
  const { insets, subnavHeight } = useNavDimensions();
  return (
    <Gradient
      colors={[darkColors.bg, darkColors.bg, getTransparentColor(darkColors.bg, 0)]}
      locations={[0, 0.75, 1]}
      style={[styles.topFade, { height: insets.top + subnavHeight }]}
    />
  );
}

function LogoBand({ children }: { readonly children: ReactNode }) {
  const { insets } = useNavDimensions();
  return (
    <SlideIn
      amount={0}
      delay={16}
      pointerEvents="box-none"
      style={[styles.logoBand, { top: insets.top + 17 }]}
    >
      {children}
    </SlideIn>
  );
}

function BackButton(props: Pick<StartStepLayoutProps, 'canGoBack' | 'backFallbackRoute'>) {
  const { canGoBack, goBack } = useWayBack(props);
  const { insets, subnavHeight } = useNavDimensions();
  useConditionalBackNav({ enabled: canGoBack });

  if (!canGoBack) return null;
  return (
    <IconButton
      box={subnavHeight}
      label={t('back')}
      onPress={goBack}
      style={[styles.back, { top: insets.top + 5 }]}
    >
      <View style={styles.backSpot}>
        <BackIcon color={darkColors.fg} size={22} />
      </View>
    </IconButton>
  );
}

function HeaderControl({ children }: { readonly children: ReactNode }) {
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  return (
    <View style={[styles.headerControl, { top: insets.top + topNavHeight + 5, height: subnavHeight }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  roomAround: { alignItems: 'center', justifyContent: 'center', paddingVertical: 20 },
  shell: { flex: 1, width: '100%' },
  frame: { overflow: 'hidden', borderWidth: 1, borderColor: darkColors.darkDivider, borderRadius: 10 },
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  column: { flex: 1 },
  scroll: { flex: 1 },
  scrollContent: { flexGrow: 1 },
  slide: { flexGrow: 1 },
  logoBand: { position: 'absolute', right: 0, left: 0, height: 35, alignItems: 'center' },
  topFade: { position: 'absolute', top: 0, right: 0, left: 0, pointerEvents: 'none' },
  back: { position: 'absolute', left: -1 }, // a screen reader begins with what begins furthest left
  backSpot: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: darkColors.bgSemiTransparent,
  },
  headerControl: {
    position: 'absolute',
    right: 0,
    minWidth: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
