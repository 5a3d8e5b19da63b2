import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { pricingOptionTypes } from '@/core/vocabulary/enums';
import { CustomInputWithErrorTip } from '@/features/publisher/options/form/CustomInputWithErrorTip';
import { Field } from '@/ui/controls/Field';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';
import { Select } from '@/ui/controls/Select';
import { PUB_CALL_FOR_WORK_RIGHTS_ARTICLE_ID } from '@/ui/help/helpArticles';

import { CallFormNotice } from '../CallFormNotice';
import { CallFormSection } from '../CallFormSection';
import { getOpenDayOptions } from '../dayOptions';
import type { CallSectionProps } from './callSectionProps';

const YES_OR_NO = [
  { value: true, label: t('yes') },
  { value: false, label: t('no') },
] as const;
const COPYRIGHT_POLICIES = [
  { value: true, label: t('mustBeCopyrightHolder') },
  { value: false, label: t('mustHavePermissionOfCopyrightHolder') },
];
const EXCLUSIVE_DAYS = [30, 60, 90, 120, 365];
const AUTO_REJECT_DAYS = [3, 7, 14, 21, 28];

/** What the publication may ask of the work, and how long people wait for an answer. */
export function RightsSection({ call, held, hold }: CallSectionProps) {
  const [changesOptions, setChangesOptions] = useState(false);
  const { exclusivityRequired, exclusivityReleaseDays, pricingOptions, optionDefaults } = held;

  const handleExclusivityRequiredChange = (isRequired: boolean) =>
    hold({
      exclusivityRequired: isRequired,
      exclusivityReleaseDays: isRequired ? exclusivityReleaseDays || EXCLUSIVE_DAYS[0]! : null,
    });
  const handleAutoRejectDaysChange = (autoRejectDays: number) => {
    setChangesOptions(
      pricingOptions.some(({ pricingOptionTypeStr: type }) => type === pricingOptionTypes.Standard),
    );
    hold({ optionDefaults: { ...optionDefaults, autoRejectDays } });
  };

  return (
    <CallFormSection helpArticleId={PUB_CALL_FOR_WORK_RIGHTS_ARTICLE_ID} title={t('rightsAndExclusivity')}>
      {changesOptions ? <CallFormNotice>{t('autoRejectChangeWarning')}</CallFormNotice> : null}
      <View style={styles.row}>
        <Field label={t('exclusivityRequired')}>
          <SegmentedSelect
            onChange={handleExclusivityRequiredChange}
            options={YES_OR_NO}
            value={exclusivityRequired}
          />
        </Field>
        <Field label={t('lockEditingOnAccept')}>
          <SegmentedSelect name="lockOnAccept" options={YES_OR_NO} />
        </Field>
      </View>
      <Field label={t('copyrightPolicy')}>
        <RadioSelect name="copyrightOwnerOnly" options={COPYRIGHT_POLICIES} wrapOption />
      </Field>
      {exclusivityRequired ? (
        <Field label={t(call.closeDate ? 'holdExclusivityAfterCloseDate' : 'holdExclusivityAfterAcceptDate')}>
          <CustomInputWithErrorTip
            name="exclusivityReleaseDays"
            onChange={(days: number) => hold({ exclusivityReleaseDays: days })}
          >
            {(field) => (
              <Select
                {...field}
                defaultValue={exclusivityReleaseDays}
                options={getOpenDayOptions(
                  exclusivityReleaseDays,
                  EXCLUSIVE_DAYS,
                  call.exclusivityReleaseDays,
                )}
              />
            )}
          </CustomInputWithErrorTip>
        </Field>
      ) : null}
      <Field label={t('autoRejectAfter')}>
        <CustomInputWithErrorTip name="autoRejectDays" onChange={handleAutoRejectDaysChange}>
          {(field) => (
            <Select
              {...field}
              options={getOpenDayOptions(
                optionDefaults.autoRejectDays,
                AUTO_REJECT_DAYS,
                call.autoRejectDays,
              )}
            />
          )}
        </CustomInputWithErrorTip>
      </Field>
    </CallFormSection>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 40 } });
