import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';
import { CheckCircleIcon } from '@/ui/icons/CheckCircleIcon';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { JobBoardIcon } from '@/ui/icons/JobBoardIcon';
import { NotificationsIcon } from '@/ui/icons/NotificationsIcon';
import { Confetti } from '@/ui/media/Confetti';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Heading } from '@/ui/theme/Heading';
import { useTheme } from '@/ui/theme/themes';

import { postJobFormWords } from '../postJobFormWords';
import type { PostJobStepViewProps } from '../steps/stepProps';
import { NumberedStepItem } from './NumberedStepItem';

const HEIGHT = 400;
const PHASE = 400;

/** Marks the moment, then makes room for what happens now. */
export function WhatNextStep({ jobPostFetcher, onContinue }: PostJobStepViewProps['whatNext']) {
  const { colors } = useTheme();
  const { title, panel } = useEntrance();

  return (
    <StartStepLayout
      bgContent={<Confetti delay={500} />}
      buttons={<ContinueButton disabled={!jobPostFetcher.req.data} onPress={onContinue} />}
      contentAlign="top"
    >
      <View style={styles.content}>
        <Animated.View style={[styles.title, title]}>
          <CheckCircleIcon bg={colors.successText} color={colors.bg} size={36} />
          <Heading size={30}>{postJobFormWords.posted}</Heading>
        </Animated.View>
        <Animated.View style={[styles.panel, panel]}>
          <Heading center size={20} style={styles.heading}>
            {postJobFormWords.nextTitle}
          </Heading>
          <NumberedStepItem iconComponent={JobBoardIcon} title={postJobFormWords.weFindCandidates} />
          <NumberedStepItem iconComponent={NotificationsIcon} title={postJobFormWords.candidatesApply} />
          <NumberedStepItem
            iconComponent={InboxIcon}
            iconLeft={-1}
            iconTop={2}
            title={postJobFormWords.youSendOffers}
          />
        </Animated.View>
      </View>
    </StartStepLayout>
  );
}

/** The title appears in the middle, rises, and then the panel follows. */
function useEntrance() {
  const [[shown, risen, followed]] = useState(
    () => [new Animated.Value(0), new Animated.Value(0), new Animated.Value(0)] as const,
  );
  useEffect(() => {
    const isStill = isReducedMotion();
    const move = (value: Animated.Value, delay: number) =>
      Animated.timing(value, {
        toValue: 1,
        delay: isStill ? 0 : delay,
        duration: isStill ? 0 : PHASE,
        useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
      });
    const entrance = Animated.sequence([move(shown, 150), move(risen, 1000), move(followed, 0)]);
    entrance.start();
    return () => entrance.stop();
  }, [shown, risen, followed]);

  const between = (value: Animated.Value, from: number, to: number) =>
    value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return {
    title: {
      opacity: shown,
      transform: [
        { translateY: between(risen, 0, 15 - HEIGHT / 4) },
        { scale: Animated.multiply(between(shown, 0.95, 1), between(risen, 1, 0.6)) },
      ],
    },
    panel: {
      opacity: followed,
      transform: [{ translateY: between(followed, 10, 0) }, { scale: between(followed, 0.97, 1) }],
    },
  };
}

const styles = StyleSheet.create({
  content: { minHeight: HEIGHT, alignItems: 'center' },
  title: {
    position: 'absolute',
    top: HEIGHT / 5,
    width: 360,
    height: 37,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  panel: { width: '100%', maxWidth: 320, marginTop: 70 },
  heading: { marginBottom: 30 },
});
