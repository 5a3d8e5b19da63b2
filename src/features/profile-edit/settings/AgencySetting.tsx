import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAgenciesUpdate } from '@/domain/profile/accountUpdates';
import type { Profile } from '@/domain/profile/profile';
import { formatAgencyName } from '@/domain/profile/profileNames';
import { EditableAgencies } from '@/features/add-work/credits/EditableAgencies';
import { EditableSetting } from '@/ui/controls/EditableSetting';
import type { FormInputProps } from '@/ui/controls/Form';

/** The results of the search open below the field. */
const RESULTS_HEIGHT = 450;

/** An agency may answer, or leave, while the member edits: they change only what they saw. */
interface EditedAgencies {
  readonly from: readonly Profile[];
  readonly to: readonly Profile[];
}

interface AgencySettingProps {
  readonly profile: Profile;
  readonly onUpdated: () => void;
}

/** The agencies that represent a creative. */
export function AgencySetting({ profile, onUpdated }: AgencySettingProps) {
  const updateAgencies = useAgenciesUpdate({ profile });
  const agencies = profile.agencies ?? [];

  async function save(edited: EditedAgencies | null) {
    if (!edited) return;
    await updateAgencies(edited.from, edited.to);
    onUpdated();
  }

  return (
    <EditableSetting<EditedAgencies>
      displayValue={formatAgencyName(agencies) ?? t('addAgency')}
      displayValueMaxWidth={200}
      inputComponent={AgencyInput}
      label={t('agency')}
      onSave={save}
      value={agencies.length > 0 ? { from: agencies, to: agencies } : null}
    />
  );
}

function AgencyInput({ defaultValue, onChange }: FormInputProps) {
  const [{ from, to: agencies }, setEdited] = useState(
    (defaultValue as EditedAgencies | null) ?? { from: [], to: [] },
  );
  const change = (to: readonly Profile[]) => {
    setEdited({ from, to });
    onChange({ from, to });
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
