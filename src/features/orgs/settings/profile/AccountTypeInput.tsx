import { useState } from 'react';

import { t } from '@/core/texts/translations';
import type { FormInputProps } from '@/ui/controls/Form';
import { Select } from '@/ui/controls/Select';

import type { IdentityChange } from './identityChange';
import { ReviewedChange } from './ReviewedChange';

const ACCOUNT_TYPES = ['agency', 'brand', 'publisher', 'business'] as const;

export function AccountTypeInput({ defaultValue, error, onChange }: FormInputProps) {
  const [change, setChange] = useState(defaultValue as IdentityChange);
  const { profile } = change;
  const report = (next: IdentityChange) => {
    setChange(next);
    onChange(next);
  };

  return (
    <ReviewedChange onChangeReason={(changeReason) => report({ ...change, changeReason })} profile={profile}>
      <Select
        accessibilityLabel={t('accountType')}
        defaultValue={profile.organizationAccountType ?? 'business'}
        error={error}
        onChange={(organizationAccountType) =>
          report({ ...change, profile: { ...profile, organizationAccountType } })
        }
        options={ACCOUNT_TYPES.map((value) => ({ value, label: t(value) }))}
      />
    </ReviewedChange>
  );
}
