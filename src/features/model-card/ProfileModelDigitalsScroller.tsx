import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MODEL_DIGITAL_ASPECT_RATIO } from '@/domain/measurements/modelDigitals';
import type { ProfileModelDigital } from '@/domain/profile/profile';
import { HorizontalScroller } from '@/ui/scrolling/HorizontalScroller';

import { type DigitalsEditor, getDigitalsEditor, getDigitalStripItems } from './digitalStrip';
import { DigitalTile } from './DigitalTile';
import { ModelDigitalModal } from './ModelDigitalModal';

interface ProfileModelDigitalsScrollerProps {
  readonly forProfileSlug: string;
  readonly digitals: readonly ProfileModelDigital[];
  readonly isOwner: boolean;
  /** Edits what is there, and is asked for nothing. */
  readonly isModerator: boolean;
  readonly itemWidth: number;
  readonly paddingHorizontal: number;
  readonly onEdit: (editor: DigitalsEditor) => void;
  readonly onRefresh?: () => void;
}

/** A model's digitals in a strip; one opens on a press. */
export function ProfileModelDigitalsScroller(props: ProfileModelDigitalsScrollerProps) {
  const { forProfileSlug, digitals, isOwner, isModerator, itemWidth, onEdit, onRefresh } = props;
  const [opened, setOpened] = useState<ProfileModelDigital | null>(null);
  const height = itemWidth / MODEL_DIGITAL_ASPECT_RATIO;
  const items = getDigitalStripItems(digitals, isOwner);

  return (
    <>
      <HorizontalScroller
        height={height}
        id="profile-model-digital-scroller"
        paddingLeft={props.paddingHorizontal}
        scrollStep={2.5 * itemWidth + 10}
      >
        {items.map((item, index) => {
          const edit = () => onEdit(getDigitalsEditor(item.shotType));
          return (
            <View key={item.digital?.id ?? item.shotType} style={!item.joinsNext && styles.apart}>
              <DigitalTile
                forProfileSlug={forProfileSlug}
                height={height}
                item={item}
                onEdit={isOwner || isModerator ? edit : undefined}
                onPress={() => (item.digital ? setOpened(item.digital) : edit())}
                onRefresh={onRefresh}
                width={itemWidth}
              />
              {index === items.length - 1 ? <View style={styles.end} /> : null}
            </View>
          );
        })}
      </HorizontalScroller>
      {opened ? (
        <ModelDigitalModal
          digitals={digitals}
          forProfileSlug={forProfileSlug}
          initialDigital={opened}
          onClose={() => setOpened(null)}
          onRefresh={onRefresh}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ apart: { flexDirection: 'row', marginRight: 10 }, end: { width: 10 } });
