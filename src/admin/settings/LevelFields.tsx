import { t } from '@/core/texts/translations';
import { securityLevels } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { getAllProfileLevelOptions } from '@/domain/profile/profileLevels';
import { Field } from '@/ui/controls/Field';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { Select } from '@/ui/controls/Select';

import { notableStatuses } from './notableStatuses';

interface LevelFieldsProps extends Pick<Profile, 'profileType'> {
  /** Says what to choose, and names the levels as the service does. */
  readonly isDetailed?: boolean;
}

/** What a profile may do, what it pays for, and whether it is one of the notable. */
export function LevelFields({ profileType, isDetailed = false }: LevelFieldsProps) {
  const levels = getAllProfileLevelOptions(profileType);
  return (
    <>
      <Field label={t('statusSecurityLevel')}>
        <Select
          name="securityLevel"
          options={Object.entries(securityLevels).map(([value, label]) => ({ value, label }))}
          prompt={isDetailed && t('selectSecurityLevel')}
        />
      </Field>
      <Field label={t('level')}>
        <Select
          name="profileLevel"
          options={
            isDetailed ? levels.map(({ value, label }) => ({ value, label: `${label} (${value})` })) : levels
          }
          prompt={isDetailed && t('selectProfileLevel')}
        />
      </Field>
      <Field label={t('notableStatus')}>
        <RadioSelect
          inline
          name="notableStatus"
          options={notableStatuses.map((value) => ({ value, label: t(value) }))}
          radioSize={20}
        />
      </Field>
    </>
  );
}
