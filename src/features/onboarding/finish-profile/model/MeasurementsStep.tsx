import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import type { Measurements } from '@/domain/measurements/measurements';
import { EditableMeasurements } from '@/features/model-card/measurements/EditableMeasurements';
import {
  FIGURE_FIELDS,
  getAddedWord,
  getMeasurementsCompletedStats,
} from '@/features/model-card/measurements/measurementEntries';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import type { FinishProfileStepProps } from '../stepProps';
import { MeasurementEntryStep } from './MeasurementEntryStep';
import { useMeasurementsDraft } from './useMeasurementsDraft';

/** Asked before, or left to the model card itself. */
const UNASKED = ['shoeSize', 'heightInches', 'skinTone', 'eyeColor'] as const;

/** Women enter their figure at once; everybody else gets a row for each measure. */
export function MeasurementsStep(props: FinishProfileStepProps) {
  const { session, isLeaving, onContinue } = props;
  const { gender } = session.profile;
  const isFigure = gender === 'female';

  function finish(measurements: Measurements) {
    const stats = getMeasurementsCompletedStats(measurements, gender, UNASKED);
    const data = {
      showingFullMeasurements: !isFigure,
      measurementsAdded: getAddedWord(stats),
      measurementsCount: stats.completedMeasurementsCount,
    };
    void trackEvent(session, { type: 'finishedMeasurementsStep', data });
    onContinue();
  }

  if (!isFigure) return <AllMeasurements {...props} onFinish={finish} />;
  return (
    <MeasurementEntryStep
      entry="bustWaistHips"
      isFilled={(measurements) => FIGURE_FIELDS.some((field) => measurements[field])}
      isLeaving={isLeaving}
      maxWidth={320}
      onFinish={finish}
      session={session}
      title={t('measurementsQuestion')}
    />
  );
}

interface AllMeasurementsProps extends FinishProfileStepProps {
  readonly onFinish: (measurements: Measurements) => void;
}

function AllMeasurements({ session, isLeaving, onFinish }: AllMeasurementsProps) {
  const { gender } = session.profile;
  const { colors } = useTheme();
  const { measurements, save, unitSystem, changeUnitSystem } = useMeasurementsDraft(session);
  const { areAllMeasurementsComplete } = getMeasurementsCompletedStats(measurements, gender, UNASKED);
  const finish = () => onFinish(measurements);

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={!areAllMeasurementsComplete || isLeaving}
          loading={isLeaving}
          onPress={finish}
          onSkip={finish}
          skipDisabled={isLeaving}
        />
      }
      buttonsPaddingBottom="small"
      canGoBack
      contentAlign="top"
      paddingTop={100}
    >
      <StartStepHeading title={t('measurementsQuestion')} />
      <View style={[styles.rows, { borderColor: colors.darkDivider }]}>
        <EditableMeasurements
          excludeFields={UNASKED}
          gender={gender}
          measurements={measurements}
          onChangeMeasurements={save}
          onChangeUnitSystem={changeUnitSystem}
          unitSystem={unitSystem}
        />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ rows: { marginTop: 20, padding: 10, borderWidth: 1, borderRadius: 10 } });
