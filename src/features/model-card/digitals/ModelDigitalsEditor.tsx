import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ModelDigitalShotType } from '@/core/vocabulary/enums';
import { isDigitalImageShotType, isDigitalVideoShotType } from '@/domain/measurements/modelDigitals';
import { MeasureView } from '@/ui/controls/MeasureView';
import { NiceError } from '@/ui/loading/NiceError';
import { SlideIn } from '@/ui/theme/SlideIn';

import { DigitalExamples } from './DigitalExamples';
import { EditableModelDigitalItem } from './EditableModelDigitalItem';
import { SHOT_TYPES } from './shotTypeInfo';
import { type DigitalsEditing, useEditModelDigitals } from './useEditModelDigitals';

const GAP = 10;
const TILE_RATIO = 1.5;

interface ModelDigitalsEditorProps extends DigitalsEditing {
  /** Which shots, unless `shotTypes` names them; all by default. */
  readonly mediaType?: 'image' | 'video';
  readonly shotTypes?: readonly ModelDigitalShotType[];
  readonly showTitle?: boolean;
  readonly maxWidth?: number;
  /** Called once, when the tiles can be used. */
  readonly onEditingStarted?: () => void;
}

/** A place for each shot of a model card. Who has no photo there yet sees first what is wanted. */
export function ModelDigitalsEditor(props: ModelDigitalsEditorProps) {
  const { forProfile, mediaType, showTitle = true, maxWidth } = props;
  const { digitals, error, ...changes } = useEditModelDigitals(props);
  const shotTypes = props.shotTypes ?? getShotTypes(mediaType);
  const [hadExamples] = useState(
    () =>
      shotTypes.some(isDigitalImageShotType) &&
      !digitals.some(({ shotType }) => isDigitalImageShotType(shotType)),
  );
  const [showsExamples, setShowsExamples] = useState(hadExamples);

  const start = useEffectEvent(() => props.onEditingStarted?.());
  useEffect(() => {
    if (!showsExamples) start();
  }, [showsExamples]);

  return (
    <MeasureView style={[styles.box, { maxWidth }]}>
      {({ width }) =>
        showsExamples ? (
          <DigitalExamples onContinue={() => setShowsExamples(false)} width={width} />
        ) : (
          <SlideIn active={hadExamples} amount={5} direction="up" duration={200}>
            {error ? <NiceError error={error} /> : null}
            <View style={styles.tiles}>
              {shotTypes.map((shotType) => (
                <EditableModelDigitalItem
                  changes={changes}
                  digital={digitals.find((digital) => digital.shotType === shotType) ?? null}
                  forProfileSlug={forProfile.slug}
                  height={Math.round(((width - GAP) / 2) * TILE_RATIO)}
                  key={shotType}
                  shotType={shotType}
                  showTitle={showTitle}
                  width={(width - GAP) / 2}
                />
              ))}
            </View>
          </SlideIn>
        )
      }
    </MeasureView>
  );
}

function getShotTypes(mediaType: 'image' | 'video' | undefined): readonly ModelDigitalShotType[] {
  if (!mediaType) return SHOT_TYPES;
  return SHOT_TYPES.filter(mediaType === 'image' ? isDigitalImageShotType : isDigitalVideoShotType);
}

const styles = StyleSheet.create({
  box: { width: '100%', alignSelf: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: GAP, rowGap: 30 },
});
