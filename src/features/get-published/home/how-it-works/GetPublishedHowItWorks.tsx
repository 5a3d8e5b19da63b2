import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';

import { t, type TextKey } from '@/core/texts/translations';
import { GetPublishedHowItWorksVideoModal } from '@/features/calls/explainer/GetPublishedHowItWorksVideoModal';
import { IconButton } from '@/ui/controls/IconButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { PlayWithCircleIcon } from '@/ui/icons/PlayWithCircleIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { ImageAsset } from '@/ui/media/ImageAsset';
import type { ImageAssetName } from '@/ui/media/imageAssets';
import { HorizontalScrollButtons } from '@/ui/scrolling/HorizontalScroller';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { BLOCK_GAP, BLOCK_HEIGHT, ExplainerBlock } from './ExplainerBlock';

interface GetPublishedHowItWorksProps {
  /** Before the first block and after the last one. */
  readonly paddingLeft: number;
  readonly onHide: () => void;
}

/** How submitting works, block by block. */
export function GetPublishedHowItWorks({ paddingLeft, onHide }: GetPublishedHowItWorksProps) {
  const { colors } = useTheme();
  const [isVideoOpen, , openVideo, closeVideo] = useToggleState(false);
  return (
    <>
      <HorizontalScrollButtons id="get-published-how-it-works" scrollStep={660} style={styles.strip}>
        {(scrollHandlers) => (
          <ScrollView
            {...scrollHandlers}
            contentContainerStyle={{ gap: BLOCK_GAP, paddingHorizontal: paddingLeft }}
            horizontal
            showsHorizontalScrollIndicator={false}
          >
            <ExplainerBlock place={0}>
              <View style={styles.title}>
                <Text
                  accessibilityRole="header"
                  lineHeight={1.1}
                  maxFontSizeMultiplier={1.2}
                  size={28}
                  weight={600}
                >
                  {t('howToGetPublished')}
                </Text>
                <Text
                  color={colors.fgSemiTranslucent}
                  maxFontSizeMultiplier={1.2}
                  size={14}
                  style={styles.subtitle}
                >
                  {t('pelgraGetPublishedDescription')}
                </Text>
              </View>
              <Covers left={90} />
              <IconButton
                box={44}
                icon={XThinIcon}
                label={t('dismiss')}
                onPress={onHide}
                size={16}
                style={styles.close}
              />
            </ExplainerBlock>
            <ExplainerBlock place={1}>
              <Covers left={-239} />
              <Calls place={{ right: -35 }} />
              <StepTitle step={1} title={t('selectACallForWork')} width={265} />
            </ExplainerBlock>
            <ExplainerBlock place={2}>
              <Calls place={{ left: -286 }} />
              <Picture
                height={169}
                name="getPublishedHowItWorksUpload"
                place={{ right: 55.5, bottom: -25 }}
                width={209}
              />
              <StepTitle step={2} title={t('uploadPhotosAndAddCredits')} width={200} />
            </ExplainerBlock>
            <ExplainerBlock place={3}>
              <Picture
                height={116}
                name="getPublishedHowItWorksFastDecision"
                place={{ left: 23.5, bottom: 30 }}
                width={273}
              />
              <StepTitle step={3} title={t('getAFastDecision')} width={225} />
            </ExplainerBlock>
            <ExplainerBlock place={4}>
              <Reasons />
            </ExplainerBlock>
            <ExplainerBlock place={5}>
              <Pressable accessibilityRole="button" onPress={openVideo} style={styles.play}>
                <PlayWithCircleIcon color={colors.fg} size={48} />
                <Text center size={20} weight={600}>
                  {t('seeItInAction')}
                </Text>
              </Pressable>
            </ExplainerBlock>
          </ScrollView>
        )}
      </HorizontalScrollButtons>
      {isVideoOpen ? <GetPublishedHowItWorksVideoModal onClose={closeVideo} /> : null}
    </>
  );
}

interface PictureProps {
  readonly name: ImageAssetName;
  readonly width: number;
  readonly height: number;
  readonly place: ViewStyle;
}

function Picture({ name, width, height, place }: PictureProps) {
  return (
    <View aria-hidden style={[styles.picture, place]}>
      <ImageAsset height={height} name={name} width={width} />
    </View>
  );
}

// These two reach over the edge of their block, and go on in the next one.
const Covers = ({ left }: { readonly left: number }) => (
  <Picture height={259} name="getPublishedHowItWorksMagCovers" place={{ left, top: 100 }} width={279} />
);
const Calls = ({ place }: { readonly place: ViewStyle }) => (
  <Picture height={190} name="getPublishedHowItWorksCalls" place={{ ...place, bottom: -30 }} width={301} />
);

interface StepTitleProps {
  readonly step: number;
  readonly title: string;
  readonly width: number;
}

function StepTitle({ step, title, width }: StepTitleProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.step, { width }]}>
      <View style={[styles.number, { borderColor: colors.fg }]}>
        <Text allowFontScaling={false} center size={18} weight={600}>
          {String(step)}
        </Text>
      </View>
      <Text lineHeight={1.2} maxFontSizeMultiplier={1.2} size={18} style={styles.stepTitle} weight={600}>
        {title}
      </Text>
    </View>
  );
}

const REASONS: readonly TextKey[] = ['vettedPublishers', 'guaranteedTransactions', 'fileProtection'];

function Reasons() {
  const { colors } = useTheme();
  return (
    <View style={styles.reasons}>
      <Text accessibilityRole="header" size={20} weight={600}>
        {t('whyPelgra')}
      </Text>
      {REASONS.map((key) => (
        <View key={key} style={styles.reason}>
          <CheckThinIcon color={colors.fg} size={18} />
          <Text maxFontSizeMultiplier={1.3} size={16} style={styles.stepTitle} weight={500}>
            {t(key)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: BLOCK_HEIGHT },
  title: { padding: 20, paddingRight: 50 },
  subtitle: { width: 180, paddingTop: 6 },
  close: { position: 'absolute', top: 0, right: 0 },
  picture: { position: 'absolute', pointerEvents: 'none' },
  step: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 10, paddingTop: 24 },
  number: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 19,
  },
  stepTitle: { flex: 1 },
  reasons: { flex: 1, justifyContent: 'center', gap: 14, paddingHorizontal: 30 },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  play: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14 },
});
