import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { Field } from '@/ui/controls/Field';
import { Select } from '@/ui/controls/Select';

import {
  DEFAULT_LOCK_REASON,
  isProfileLocked,
  type ORG_LOCK_REASON_OPTIONS,
  type ProfileLockChoices,
  ProfileLockReason,
} from './profileLock';

interface ProfileLockOptionsProps {
  readonly profile: Profile;
  readonly options: typeof ORG_LOCK_REASON_OPTIONS;
  readonly defaultValue: ProfileLockChoices;
  readonly onChange: (choices: ProfileLockChoices) => void;
}

/** Why the profile is locked, and who else with it. Opening a profile again asks for no reason. */
export function ProfileLockOptions({ profile, options, defaultValue, onChange }: ProfileLockOptionsProps) {
  const isLocked = isProfileLocked(profile);
  const isOrg = profile.profileType === 'organization';
  const [choices, setChoices] = useState<ProfileLockChoices>(() => ({
    ...defaultValue,
    lockedReason: isLocked ? null : defaultValue.lockedReason,
  }));

  function change(changes: Partial<ProfileLockChoices>) {
    const next = { ...choices, ...changes };
    setChoices(next);
    onChange(next);
  }

  function changeReason(lockedReason: ProfileLockReason) {
    const isSpam = lockedReason === ProfileLockReason.Spam; // who sends it has friends who do
    const everybody = isOrg ? { includeReps: true } : { includeManagedProfiles: true };
    change({ lockedReason, ...(isSpam && everybody) });
  }

  return (
    <View style={{ alignSelf: 'stretch' }}>
      {isLocked ? null : (
        <Field label={t('lockReason')}>
          <Select
            defaultValue={choices.lockedReason ?? DEFAULT_LOCK_REASON}
            onChange={changeReason}
            options={options}
          />
        </Field>
      )}
      {isOrg ? (
        <CheckboxWithLabel checked={choices.includeReps} onChange={(includeReps) => change({ includeReps })}>
          {t('includeReps')}
        </CheckboxWithLabel>
      ) : null}
      {!isOrg && profile.profileType === 'creative' && profile.detail?.managedReps?.length ? (
        <CheckboxWithLabel
          checked={choices.includeManagedProfiles}
          onChange={(includeManagedProfiles) => change({ includeManagedProfiles })}
        >
          {t('includeManagedProfiles')}
        </CheckboxWithLabel>
      ) : null}
    </View>
  );
}
