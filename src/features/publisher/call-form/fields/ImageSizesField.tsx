import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { CheckboxSelect } from '@/ui/controls/CheckboxSelect';
import { Field } from '@/ui/controls/Field';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';

import {
  changeImageSizeType,
  type ChosenImageSizes,
  getImageSizePresets,
  type ImageSizeType,
} from '../imageSizePresets';

const SIZE_TYPES = [
  { value: 'Web', label: t('web') },
  { value: 'Print', label: t('print') },
] as const;

interface ImageSizesFieldProps {
  readonly call: Pick<SubmissionCategory, 'imageRequirements'>;
  readonly imageSizes: ChosenImageSizes;
  readonly onChange: (imageSizes: ChosenImageSizes) => void;
}

/** One size for the web, or any of the page formats for print. */
export function ImageSizesField({ call, imageSizes, onChange }: ImageSizesFieldProps) {
  const { sizeType, presets } = imageSizes;
  const offered = getImageSizePresets(sizeType, call.imageRequirements);
  const options = offered.map(({ id, label }) => ({ value: id, label }));
  const chosen = presets.map(({ id }) => id);

  const handleChangeImageSizeType = (type: ImageSizeType) => onChange(changeImageSizeType(imageSizes, type));
  const handleImageFormatsChange = (ids: readonly string[]) =>
    onChange({ sizeType, presets: ids.flatMap((id) => offered.find((preset) => preset.id === id) ?? []) });

  return (
    <Field label={t('imageSizes')}>
      <SegmentedSelect onChange={handleChangeImageSizeType} options={SIZE_TYPES} value={sizeType} />
      <View style={styles.presets}>
        {sizeType === 'Web' ? (
          <RadioSelect
            onChange={(id) => handleImageFormatsChange([id])}
            options={options}
            value={chosen[0]}
            wrapOption
          />
        ) : (
          <CheckboxSelect onChange={handleImageFormatsChange} options={options} value={chosen} />
        )}
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({ presets: { paddingTop: 16 } });
