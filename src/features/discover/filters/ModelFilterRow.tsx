import { StyleSheet } from 'react-native';

import { ScrollView } from '@/ui/scrolling/ScrollView';

import type { DiscoverFilters } from './discoverFilters';
import { HeightFilterPill } from './HeightFilterPill';
import {
  DigitalsCountFilterPill,
  EyeColorFilterPill,
  GenderFilterPill,
  IntroVideoFilterPill,
  Over18FilterPill,
  SkinToneFilterPill,
  WalkVideoFilterPill,
} from './optionFilterPills';

/** The clear button and the gap after it. */
const CLEAR_WIDTH = 46;

interface ModelFilterRowProps {
  readonly filters: DiscoverFilters;
  readonly paddingLeft: number;
  readonly change: (changes: Partial<DiscoverFilters>) => void;
}

/** How somebody looks; it shows to those who look for models, or for one of these traits. */
export function ModelFilterRow({ filters, paddingLeft, change }: ModelFilterRowProps) {
  const { specialtyName, gender, height, over18, skinTone, eyeColor } = filters;
  const { digitalsCount, hasIntroVideo, hasWalkVideo } = filters;
  const isForLooks = [gender, height, over18, skinTone, eyeColor].some(Boolean);
  if (specialtyName !== 'Model' && !isForLooks) return null;

  return (
    <ScrollView
      contentContainerStyle={[
        styles.row,
        { paddingLeft: paddingLeft + CLEAR_WIDTH, paddingRight: paddingLeft },
      ]}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      <GenderFilterPill gender={gender} onChange={(value) => change({ gender: value })} />
      <HeightFilterPill height={height} onChange={(value) => change({ height: value })} />
      <Over18FilterPill onChange={(value) => change({ over18: value })} over18={over18} />
      <SkinToneFilterPill onChange={(value) => change({ skinTone: value })} skinTone={skinTone} />
      <EyeColorFilterPill eyeColor={eyeColor} onChange={(value) => change({ eyeColor: value })} />
      {digitalsCount === null ? null : (
        <DigitalsCountFilterPill
          digitalsCount={digitalsCount}
          onChange={(value) => change({ digitalsCount: value })}
        />
      )}
      {hasIntroVideo === null ? null : (
        <IntroVideoFilterPill
          hasIntroVideo={hasIntroVideo}
          onChange={(value) => change({ hasIntroVideo: value })}
        />
      )}
      {hasWalkVideo === null ? null : (
        <WalkVideoFilterPill
          hasWalkVideo={hasWalkVideo}
          onChange={(value) => change({ hasWalkVideo: value })}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10, paddingBottom: 10 } });
