import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getTopOrgSpecialtyOptions } from '@/domain/specialties/specialties';
import type { FormInputProps } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { Select } from '@/ui/controls/Select';
import { SlideIn } from '@/ui/theme/SlideIn';

import type { IdentityChange } from './identityChange';
import { ReviewedChange } from './ReviewedChange';

const OTHER = 'other';

export function BusinessTypeInput({ defaultValue, error, onChange }: FormInputProps) {
  const [{ profile }] = useState(defaultValue as IdentityChange);
  const { defaultSpecialtyName: current, organizationAccountType } = profile;
  const options = getTopOrgSpecialtyOptions(organizationAccountType);
  const isUsual = options.some(({ value }) => value === current);

  const [option, setOption] = useState(isUsual ? current : OTHER);
  const [ownText, setOwnText] = useState(isUsual ? '' : current);
  const [changeReason, setChangeReason] = useState<string | null>(null);

  const report = (defaultSpecialtyName: string, reason = changeReason) =>
    onChange({ profile: { ...profile, defaultSpecialtyName }, changeReason: reason });
  const choose = (value: string) => {
    setOption(value);
    setOwnText('');
    // "Other" says nothing yet: it only takes back what was chosen before it.
    if (value !== OTHER) report(value);
    else if (option !== OTHER && option !== current) report(current);
  };

  return (
    <ReviewedChange
      onChangeReason={(reason) => {
        setChangeReason(reason);
        report(ownText.trim() || (option === OTHER ? current : option), reason);
      }}
      profile={profile}
    >
      <View style={styles.fields}>
        <Select
          accessibilityLabel={t('businessType')}
          defaultValue={option}
          error={error}
          onChange={choose}
          options={[...options, { value: OTHER, label: t('otherSpecialty') }]}
        />
        {option === OTHER ? (
          <SlideIn>
            <Input
              accessibilityLabel={t('otherSpecialtyPlaceholder')}
              defaultValue={ownText}
              error={error}
              onChange={(text) => {
                setOwnText(text);
                report(text.trim() || current);
              }}
              placeholder={t('otherSpecialtyPlaceholder')}
              returnKeyType="go"
            />
          </SlideIn>
        ) : null}
      </View>
    </ReviewedChange>
  );
}

const styles = StyleSheet.create({ fields: { gap: 10 } });
