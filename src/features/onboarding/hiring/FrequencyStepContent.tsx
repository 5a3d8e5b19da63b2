import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { HiringFrequency } from '@/core/vocabulary/enums';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { XThickIcon } from '@/ui/icons/XThickIcon';
import { useTheme } from '@/ui/theme/themes';

import { type Choice, ChoiceList } from './ChoiceStep';
import type { HiringVersion } from './hiringSteps';

/** One tick for each step up. */
const ticks = (count: number) => ({
  emoji: (
    <View style={styles.ticks}>
      {Array.from({ length: count }, (_, index) => (
        <CheckThickIcon color="#b7ffe0" key={index} size={count === 1 ? 18 : 13} />
      ))}
    </View>
  ),
  bg: '#2aaf77',
});

interface FrequencyStepContentProps {
  readonly version: HiringVersion;
  readonly frequency: HiringFrequency | null;
  readonly onUpdate: (frequency: HiringFrequency) => void;
}

/** The first question, also where it stands alone. */
export function FrequencyStepContent({ version, frequency, onUpdate }: FrequencyStepContentProps) {
  const { colors } = useTheme();
  const isLong = version === 'long';
  const never = { emoji: <XThickIcon color={colors.defaultButtonFg} size={22} />, bg: colors.muted };
  const choices: readonly Choice<HiringFrequency>[] = isLong
    ? [
        { value: 'often', label: t('hireOften'), sublabel: t('hireOftenMeans'), ...ticks(3) },
        { value: 'occasionally', label: t('hireSometimes'), sublabel: t('hireSometimesMeans'), ...ticks(2) },
        { value: 'rarely', label: t('hireRarely'), sublabel: t('hireRarelyMeans'), ...ticks(1) },
        { value: 'never', label: t('hireNever'), ...never },
      ]
    : [
        { value: 'interested', label: t('yes'), ...ticks(1) },
        { value: 'never', label: t('no'), ...never },
      ];

  return (
    <ChoiceList
      choices={choices}
      onChoose={onUpdate}
      selected={frequency}
      title={t(isLong ? 'hireFrequencyQuestion' : 'hireInterestQuestion')}
    />
  );
}

const styles = StyleSheet.create({ ticks: { flexDirection: 'row' } });
