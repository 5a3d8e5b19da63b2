import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { AgencyIcon } from '@/ui/icons/AgencyIcon';
import { useTheme } from '@/ui/theme/themes';

import { EditableAgencies } from './EditableAgencies';

const HEIGHT = 48;

interface AgencyInputProps {
  readonly defaultValue: readonly Profile[];
  readonly onChange: (agencies: readonly Profile[]) => void;
}

/** The agencies of a credited person, as an input of a form. */
export function AgencyInput({ defaultValue, onChange }: AgencyInputProps) {
  const { colors } = useTheme();
  const [agencies, setAgencies] = useState(defaultValue);

  const change = (next: readonly Profile[]) => {
    setAgencies(next);
    onChange(next);
  };

  return (
    <EditableAgencies
      agencies={agencies}
      icon={<AgencyIcon color={colors.muted} size={22} />}
      inputStyle={styles.input}
      itemHeight={HEIGHT}
      onAdd={(agency) => change([...agencies, agency])}
      onRemove={(slug) => change(agencies.filter((agency) => agency.slug !== slug))}
    />
  );
}

const styles = StyleSheet.create({ input: { height: HEIGHT, paddingLeft: 46 } });
