import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';

import type { FinishProfileStepProps } from '../stepProps';
import { MeasurementEntryStep } from './MeasurementEntryStep';

export function HeightStep({ session, isLeaving, onContinue }: FinishProfileStepProps) {
  return (
    <MeasurementEntryStep
      entry="heightInches"
      isFilled={({ heightInches }) => Boolean(heightInches)}
      isLeaving={isLeaving}
      maxWidth={240}
      onFinish={({ heightInches }) => {
        const data = { heightAdded: Boolean(heightInches) };
        void trackEvent(session, { type: 'finishedHeightStep', data });
        onContinue();
      }}
      session={session}
      title={t('heightQuestion')}
    />
  );
}
