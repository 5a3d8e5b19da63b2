import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getTimezoneName } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { CustomInputWithErrorTip } from '@/features/publisher/options/form/CustomInputWithErrorTip';
import { DateSelect } from '@/ui/controls/DateSelect';
import { type DateText, normalizeDate } from '@/ui/controls/dateText';
import { Field } from '@/ui/controls/Field';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { PUB_CALL_FOR_WORK_BASIC_INFO_ARTICLE_ID } from '@/ui/help/helpArticles';
import { useTheme } from '@/ui/theme/themes';

import { CallFormNotice } from '../CallFormNotice';
import { CallFormSection } from '../CallFormSection';
import { followCloseDate, followMedium } from '../publicationTiming';
import type { CallSectionProps } from './callSectionProps';
import { PublicationTimingField } from './PublicationTimingField';

const MEDIUMS = [
  { value: 'print', label: t('print') },
  { value: 'web', label: t('web') },
  { value: 'digital', label: t('digitalCallForWork') },
  { value: 'social', label: t('social') },
] as const;
const VISIBILITIES = [
  { value: 'public', label: t('publicCallForWork') },
  { value: 'unlisted', label: t('unlistedCallForWork') },
] as const;

/** Where the work appears, until when it can be sent, and who finds the call. */
export function BasicInfoSection({ call, held, hold }: CallSectionProps) {
  const { isMobile } = useTheme();
  const dateStyle = isMobile ? null : styles.date;
  const [isCloseDateChanged, setIsCloseDateChanged] = useState(false);
  const timezone = getTimezoneName();

  const handleMediumChange = (medium: SubmissionCategory['medium']) =>
    hold({ medium, timing: followMedium(held.timing, medium) });
  const handleCloseDateChange = (day: DateText | null) => {
    if (call.publishedDate && day !== normalizeDate(call.closeDate)) setIsCloseDateChanged(true);
    hold({ timing: followCloseDate(held.timing, day, call.closeDate) });
  };

  return (
    <CallFormSection
      helpArticleId={PUB_CALL_FOR_WORK_BASIC_INFO_ARTICLE_ID}
      hideDivider
      title={t('basicInfoTitle')}
    >
      <Field label={t('primaryMedium')}>
        <RadioSelect inline onChange={handleMediumChange} options={MEDIUMS} value={held.medium} />
      </Field>
      {isCloseDateChanged ? <CallFormNotice>{t('callForWorkCloseDateChangeWarning')}</CallFormNotice> : null}
      <View style={isMobile ? null : styles.row}>
        <View style={dateStyle}>
          <Field label={t('openDateLabelWithTimezone', { timezone })}>
            <DateSelect name="openDate" />
          </Field>
        </View>
        <View style={dateStyle}>
          <Field label={t('closeDateLabelWithTimezone', { timezone })}>
            <CustomInputWithErrorTip name="closeDate" onChange={handleCloseDateChange}>
              {(field) => <DateSelect {...field} allowEmpty />}
            </CustomInputWithErrorTip>
          </Field>
        </View>
      </View>
      <PublicationTimingField call={call} held={held} hold={hold} />
      <Field label={t('visibility')}>
        <RadioSelect
          onChange={(visibility) => hold({ visibility })}
          options={VISIBILITIES}
          value={held.visibility}
          wrapOption
        />
      </Field>
    </CallFormSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20 },
  date: { flex: 1 },
});
