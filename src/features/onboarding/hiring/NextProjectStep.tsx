import { t } from '@/core/texts/translations';
import type { HiringPreferences } from '@/domain/profile/profile';

import { type Choice, ChoiceList, HiringStepFrame } from './ChoiceStep';

type Timeframe = NonNullable<HiringPreferences['nextProjectTimeframe']>;

interface NextProjectStepProps {
  readonly timeframe: Timeframe | null;
  readonly onAnswer: (timeframe: Timeframe) => void;
}

export function NextProjectStep({ timeframe, onAnswer }: NextProjectStepProps) {
  const choices: readonly Choice<Timeframe>[] = [
    { value: 'right_now', label: t('asSoonAsPossible'), emoji: '🔥', bg: '#575040' },
    { value: 'within_30_days', label: t('within30Days'), emoji: '🏃‍♀️', bg: '#574048' },
    { value: 'within_6_months', label: t('within6Months'), emoji: '🚶‍♂️', bg: '#454057' },
    { value: 'dont_know', label: t('longerOrUnsure'), emoji: '🤷‍♂️', bg: '#404657' },
  ];
  return (
    <HiringStepFrame>
      <ChoiceList
        choices={choices}
        onChoose={onAnswer}
        selected={timeframe}
        title={t('nextProjectQuestion')}
      />
    </HiringStepFrame>
  );
}
