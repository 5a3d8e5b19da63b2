import { useState } from 'react';

import { t } from '@/core/texts/translations';
import type { FormInputProps } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';

import type { IdentityChange } from './identityChange';
import { ReviewedChange } from './ReviewedChange';

export function BusinessNameInput({ defaultValue, error, onChange }: FormInputProps) {
  const [{ profile }] = useState(defaultValue as IdentityChange);
  const [fullName, setFullName] = useState(profile.fullName);
  const [changeReason, setChangeReason] = useState<string | null>(null);

  return (
    <ReviewedChange
      onChangeReason={(reason) => {
        setChangeReason(reason);
        onChange({ profile: { ...profile, fullName }, changeReason: reason });
      }}
      profile={profile}
    >
      <Input
        accessibilityLabel={t('name')}
        autoCapitalize="words"
        autoComplete="name"
        autoCorrect={false}
        autoFocus
        defaultValue={profile.fullName}
        error={error}
        onChange={(text) => {
          const name = text.trim();
          setFullName(name || profile.fullName);
          onChange(
            name
              ? { profile: { ...profile, fullName: name }, changeReason }
              : { profile, changeReason: null },
          );
        }}
        placeholder={t('businessNamePlaceholder')}
        returnKeyType="go"
        textContentType="name"
      />
    </ReviewedChange>
  );
}
