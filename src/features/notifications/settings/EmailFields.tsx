import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import type { EmailSetting } from '@/domain/profile/profile';
import { Field } from '@/ui/controls/Field';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';
import { useIsNarrow } from '@/ui/theme/useTextScale';

import { type EmailControl, getNotificationType } from './notificationTypes';

type IntervalType = EmailSetting['intervalType'];

const OPTIONS = {
  interval: [
    { value: 'immediately', labelKey: 'immediately' },
    { value: 'daily', labelKey: 'onceADay' },
    { value: 'weekly', labelKey: 'weekly' },
    { value: 'never', labelKey: 'never' },
  ],
  alwaysOrNoThanks: [
    { value: 'always', labelKey: 'always' },
    { value: 'never', labelKey: 'noThanks' },
  ],
  immediatelyOrNever: [
    { value: 'immediately', labelKey: 'always' },
    { value: 'never', labelKey: 'never' },
  ],
} as const satisfies Record<EmailControl, readonly { value: IntervalType; labelKey: string }[]>;

interface EmailFieldsProps {
  readonly emailSettings: readonly EmailSetting[];
  readonly onChange: (setting: EmailSetting, interval: IntervalType) => void;
}

/** How often each kind of e-mail comes. */
export function EmailFields({ emailSettings, onChange }: EmailFieldsProps) {
  const isNarrow = useIsNarrow();
  return emailSettings.map((setting) => {
    const type = getNotificationType(setting);
    const options = OPTIONS[type?.emailControl ?? 'interval'].map(({ value, labelKey }) => ({
      value,
      label: t(labelKey),
    }));
    return (
      <Field key={setting.id} label={type ? t(type.labelKey) : setting.notificationType}>
        <SegmentedSelect
          height={38}
          onChange={(interval) => onChange(setting, interval)}
          optionClassName={isNarrow ? styles.closeOption : styles.option}
          options={options}
          textSize={13}
          value={setting.intervalType}
        />
      </Field>
    );
  });
}

// Four choices stand beside each other on the smallest phone.
const styles = StyleSheet.create({
  option: { paddingHorizontal: 11 },
  closeOption: { paddingHorizontal: 7 },
});
