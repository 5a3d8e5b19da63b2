import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CustomInputWithErrorTip } from '@/features/publisher/options/form/CustomInputWithErrorTip';
import { Field } from '@/ui/controls/Field';
import { NumberInput } from '@/ui/controls/NumberInput';
import { PUB_CALL_FOR_WORK_IMAGE_REQS_ARTICLE_ID } from '@/ui/help/helpArticles';

import { CallFormNotice } from '../CallFormNotice';
import { CallFormSection } from '../CallFormSection';
import { readWholeNumber } from '../edit/buildCallUpdate';
import { AdvancedImageSettings } from './AdvancedImageSettings';
import type { CallSectionProps } from './callSectionProps';
import { ImageSizesField } from './ImageSizesField';

/** How many images a submission has, and what they have to be like. */
export function ImageRequirementsSection({ call, held, hold }: CallSectionProps) {
  const [changesOptions, setChangesOptions] = useState(false);

  const handleChangeMinMaxImages = (name: 'minImages' | 'maxImages', text: string) => {
    setChangesOptions(held.pricingOptions.some(({ isCustomImageNum }) => !isCustomImageNum));
    hold({ optionDefaults: { ...held.optionDefaults, [name]: readWholeNumber(text) ?? 0 } });
  };

  return (
    <CallFormSection helpArticleId={PUB_CALL_FOR_WORK_IMAGE_REQS_ARTICLE_ID} title={t('imageRequirements')}>
      {changesOptions ? <CallFormNotice>{t('minMaxImageChangeWarning')}</CallFormNotice> : null}
      <View style={styles.counts}>
        {(['minImages', 'maxImages'] as const).map((name) => (
          <View key={name} style={styles.count}>
            <Field label={t(name)}>
              <CustomInputWithErrorTip
                name={name}
                onChange={(text: string) => handleChangeMinMaxImages(name, text)}
              >
                {(field) => <NumberInput {...field} hasDecimal={false} />}
              </CustomInputWithErrorTip>
            </Field>
          </View>
        ))}
      </View>
      <ImageSizesField
        call={call}
        imageSizes={held.imageSizes}
        onChange={(imageSizes) => hold({ imageSizes })}
      />
      <AdvancedImageSettings />
    </CallFormSection>
  );
}

const styles = StyleSheet.create({ counts: { flexDirection: 'row', gap: 20 }, count: { flex: 1 } });
