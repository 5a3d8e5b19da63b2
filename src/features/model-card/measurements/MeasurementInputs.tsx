import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { EYE_COLOR_OPTIONS, SKIN_TONE_OPTIONS } from '@/domain/measurements/measurementForm';
import type { UnitSystem } from '@/domain/measurements/measurements';
import { getMeasurementFieldLabel } from '@/domain/measurements/renderMeasurements';
import { FormContext } from '@/ui/controls/Form';
import { getInputRef } from '@/ui/controls/formStore';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { StartStepInput } from '@/ui/controls/StartStepInput';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FIGURE_FIELDS, type MeasurementEntry } from './measurementEntries';

interface MeasurementInputsProps {
  readonly entry: MeasurementEntry;
  readonly unitSystem: UnitSystem;
  readonly autoFocus?: boolean;
}

/** The fields of one entry, in the form around them. */
export function MeasurementInputs({ entry, unitSystem, autoFocus }: MeasurementInputsProps) {
  const form = use(FormContext);
  if (entry === 'skinTone' || entry === 'eyeColor') {
    const options = entry === 'skinTone' ? SKIN_TONE_OPTIONS : EYE_COLOR_OPTIONS;
    return <RadioSelect defaultValue={form?.values[entry] ?? ''} name={entry} options={options} />;
  }

  const fields = getNumberFields(entry, unitSystem, form?.values.displayUnitSystem);
  return (
    <View style={styles.row}>
      {fields.map((field, index) => {
        const next = fields[index + 1];
        return (
          <NumberField
            {...field}
            autoFocus={autoFocus && index === 0}
            key={field.name}
            onSubmitEditing={
              next && form ? () => getInputRef(form.inputRefs, next.name).current?.focus() : undefined
            }
          />
        );
      })}
    </View>
  );
}

interface NumberFieldInfo {
  readonly name: string;
  readonly label: string;
  readonly unit: string;
  /** Stands above the field, where several share a row. */
  readonly caption?: string;
}

function getNumberFields(
  entry: Exclude<MeasurementEntry, 'skinTone' | 'eyeColor'>,
  unitSystem: UnitSystem,
  shoeScale: unknown,
): NumberFieldInfo[] {
  const isMetric = unitSystem === 'metric';
  if (entry === 'bustWaistHips') {
    const captions = [t('bust'), t('waist'), t('hips')];
    const unit = isMetric ? 'cm' : 'in';
    return FIGURE_FIELDS.map((name, index) => {
      const caption = captions[index] ?? '';
      return { name, label: caption, unit, caption };
    });
  }
  if (entry === 'heightInches' && !isMetric) {
    return [
      { name: 'heightFeet', label: `${t('height')}, ${t('feet')}`, unit: t('feet') },
      { name: 'heightInches', label: `${t('height')}, ${t('inches')}`, unit: t('inches') },
    ];
  }
  const label = getMeasurementFieldLabel(entry);
  if (entry === 'shoeSize') return [{ name: entry, label, unit: shoeScale === 'metric' ? 'EU' : 'US' }];
  return [{ name: entry, label, unit: isMetric ? 'cm' : t('inches') }];
}

interface NumberFieldProps extends NumberFieldInfo {
  readonly autoFocus?: boolean;
  readonly onSubmitEditing?: () => void;
}

function NumberField({ name, label, unit, caption, autoFocus, onSubmitEditing }: NumberFieldProps) {
  const { colors } = useTheme();
  const value = use(FormContext)?.values[name];
  return (
    <View style={styles.field}>
      {caption ? (
        <Text center color={colors.semiMuted} size={14} weight={500}>
          {caption}
        </Text>
      ) : null}
      <View>
        <StartStepInput
          accessibilityLabel={label}
          autoFocus={autoFocus}
          defaultValue={tidy(value)}
          name={name}
          onSubmitEditing={onSubmitEditing}
          paddingHorizontal={0}
          returnKeyType="go"
          style={{ paddingRight: unit.length > 2 ? 60 : 35 }}
          type="number"
        />
        <View style={styles.unit}>
          <Text color={colors.mutedText} size={14}>
            {unit}
          </Text>
        </View>
      </View>
    </View>
  );
}

/** Centimetres in inches have no end; the form keeps them whole until somebody types. */
function tidy(value: unknown): unknown {
  return typeof value === 'number' ? Math.round(value * 10) / 10 : value;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  field: { flex: 1, gap: 8 },
  unit: {
    position: 'absolute',
    top: 0,
    right: 12,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
