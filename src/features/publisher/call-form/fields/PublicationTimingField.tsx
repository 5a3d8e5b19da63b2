import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CustomInputWithErrorTip } from '@/features/publisher/options/form/CustomInputWithErrorTip';
import { DateSelect } from '@/ui/controls/DateSelect';
import type { DateText } from '@/ui/controls/dateText';
import { Field } from '@/ui/controls/Field';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { Select } from '@/ui/controls/Select';
import { Textarea } from '@/ui/controls/Textarea';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CallFormNotice } from '../CallFormNotice';
import { getDayOptions } from '../dayOptions';
import {
  changePublicationType,
  chooseTiming,
  isDayChangeExplained,
  PUBLICATION_DAYS,
  type PublicationTiming,
} from '../publicationTiming';
import type { CallSectionProps } from './callSectionProps';

const TYPES = [
  { value: 'date', label: t('onSpecificDate') },
  { value: 'days', label: t('daysAfterAcceptingSubmission') },
] as const;

/** When accepted work is published. */
export function PublicationTimingField({ call, held: { timing }, hold }: CallSectionProps) {
  const isDated = timing.type === 'date';
  const handlePubTypeChange = (type: PublicationTiming['type']) => {
    // Another press on what is chosen must not undo the day, or the number of days.
    if (type !== timing.type) hold({ timing: changePublicationType(timing, type) });
  };
  const handleExpectedPublicationDateChange = (date: DateText | null) => {
    if (date && date !== timing.date) hold({ timing: chooseTiming(timing, { date }) });
  };

  return (
    <>
      <Field label={t('expectedPublicationLabel')}>
        <RadioSelect onChange={handlePubTypeChange} options={TYPES} value={timing.type} wrapOption />
        {isDated ? (
          <CustomInputWithErrorTip
            containerStyle={styles.choice}
            name="expectedPublicationDate"
            onChange={handleExpectedPublicationDateChange}
          >
            {(field) => (
              <DateSelect
                {...field}
                allowEmpty={timing.date === null}
                defaultValue={timing.date}
                key={String(timing.date === null)}
                value={timing.date}
              />
            )}
          </CustomInputWithErrorTip>
        ) : (
          <View style={styles.choice}>
            <Select
              defaultValue={timing.days}
              onChange={(days) => hold({ timing: chooseTiming(timing, { days }) })}
              options={getDayOptions(PUBLICATION_DAYS, call.expectedDaysUntilPublished)}
            />
          </View>
        )}
      </Field>
      {isDayChangeExplained(timing, call) ? <DateChangeNotice /> : null}
      {timing.date || timing.days ? null : (
        <CallFormNotice>{t('expectedPublicationDateRequiredInfo')}</CallFormNotice>
      )}
    </>
  );
}

function DateChangeNotice() {
  const { colors } = useTheme();
  return (
    <CallFormNotice>
      <Text color={colors.fg} lineHeight={1.4} size={14}>
        {t('expectedPublicationDateChangeWarning')} {t('reasonForPublicationDateChange')}
      </Text>
      <Textarea
        accessibilityLabel={t('reasonForPublicationDateChange')}
        minHeight={72}
        name="expectedPublicationDateChangeReason"
        placeholder={t('expectedPublicationReasonForChangePlaceholder')}
      />
    </CallFormNotice>
  );
}

const styles = StyleSheet.create({ choice: { paddingTop: 6 } });
