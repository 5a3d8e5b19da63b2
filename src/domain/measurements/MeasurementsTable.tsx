import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { FilterPill } from '@/ui/controls/FilterPill';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import {
  convertMeasurements,
  getUnitSystemSelectorOptions,
  type Measurements,
  prefersMetric,
  type UnitSystem,
} from './measurements';
import {
  getMeasurementFieldLabel,
  renderFigure,
  renderMeasurementDisplayValue,
  renderShoeSize,
} from './renderMeasurements';

interface MeasurementsTableProps {
  readonly measurements: Measurements;
  readonly gender?: string | null;
  /** The reader's; it decides about the units at first. */
  readonly language?: string | null;
  readonly showLegacyFields?: boolean;
}

/** What is known of a model's measures, in the units that the reader chooses. */
export function MeasurementsTable(props: MeasurementsTableProps) {
  const { colors } = useTheme();
  const [unitSystem, setUnitSystem] = useState<UnitSystem>(() =>
    prefersMetric(props.language) ? 'metric' : 'us',
  );

  return (
    <View>
      <View style={styles.units}>
        <FilterPill
          active={false}
          height={24}
          onChange={setUnitSystem}
          options={getUnitSystemSelectorOptions()}
          paddingHorizontal={10}
          textSize={12}
          value={unitSystem}
        />
      </View>
      <View style={styles.items}>
        {getItems(props, unitSystem).map(({ label, value }) => (
          <View accessible key={label} style={styles.item}>
            <Text size={16} weight={500}>
              {value}
            </Text>
            <Text color={colors.mutedText} size={12}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

function getItems(
  { measurements, gender, showLegacyFields }: MeasurementsTableProps,
  unitSystem: UnitSystem,
): { label: string; value: string | null }[] {
  const shown = unitSystem === 'metric' ? convertMeasurements(measurements, unitSystem) : measurements;
  const figure = renderFigure(shown, gender, unitSystem);

  const getFilled = (...fields: (keyof Measurements)[]) =>
    fields
      .filter((field) => shown[field])
      .map((field) => ({
        label: getMeasurementFieldLabel(field, gender),
        value: renderMeasurementDisplayValue(field, shown[field], unitSystem),
      }));

  return [
    ...getFilled('heightInches'),
    ...(figure
      ? [{ label: `${t('bust')}–${t('waist')}–${t('hips')}`, value: figure }]
      : getFilled('chestInches', 'waistInches', 'hipsInches')),
    ...getFilled('neckInches', 'sleeveInches', 'inseamInches'),
    // A shoe size stays on the scale that it was saved on.
    ...(shown.shoeSize
      ? [{ label: t('shoe'), value: renderShoeSize(shown.shoeSize, shown.displayUnitSystem ?? 'us') }]
      : []),
    ...getFilled('skinTone', 'eyeColor'),
    ...(showLegacyFields ? getFilled('hairColor', 'hairLength', 'tattoos', 'piercings') : []),
  ];
}

const styles = StyleSheet.create({
  units: { alignItems: 'flex-end' },
  items: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { width: '50%', minHeight: 51, paddingRight: 10, paddingBottom: 12 },
});
