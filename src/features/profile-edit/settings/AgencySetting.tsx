import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { formatAgencyName } from '@/domain/profile/profileNames';
import { EditableAgencies } from '@/features/add-work/credits/EditableAgencies';
import { useAgenciesUpdate } from '@/features/profile/accountUpdates';
import type { Profile } from '@/features/profile/profile';
import { EditableSetting } from '@/ui/controls/EditableSetting';
import type { FormInputProps } from '@/ui/controls/Form';

/** The results of the search open below the field. */
const RESULTS_HEIGHT = 450;

interface AgencySettingProps {
  readonly profile: Profile;
  readonly onUpdated: () => void;
}

/** The agencies that represent a creative. */
export function AgencySetting({ profile, onUpdated }: AgencySettingProps) {
  const updateAgencies = useAgenciesUpdate({ profile });
  const agencies = profile.agencies ?? [];

  async function save(newAgencies: readonly Profile[] | null) {
    if (!newAgencies) return;
    await updateAgencies(agencies, newAgencies);
    onUpdated();
  }

  return (
    <EditableSetting<readonly Profile[]>
      displayValue={formatAgencyName(agencies) ?? t('addAgency')}
      displayValueMaxWidth={200}
      inputComponent={AgencyInput}
      label={t('agency')}
      onSave={save}
      value={agencies.length > 0 ? agencies : null}
    />
  );
}

function AgencyInput({ defaultValue, onChange }: FormInputProps) {
  const [agencies, setAgencies] = useState((defaultValue as readonly Profile[] | null) ?? []);
  const change = (next: readonly Profile[]) => {
    setAgencies(next);
    onChange(next);
  };
  return (
    <View style={{ minHeight: RESULTS_HEIGHT }}>
      <EditableAgencies
        agencies={agencies}
        onAdd={(agency) => change([...agencies, agency])}
        onRemove={(slug) => change(agencies.filter((agency) => agency.slug !== slug))}
      />
    </View>
  );
}
