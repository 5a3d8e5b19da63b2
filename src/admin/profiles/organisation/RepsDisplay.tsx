import { View } from 'react-native';

import type { ProfileRep } from '@/domain/profile/profile';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminPanel } from '../displays/AdminPanel';
import { RepName } from '../displays/RepName';

/** Who speaks for an organisation, its owner first. */
export function RepsDisplay({ reps }: { readonly reps: readonly ProfileRep[] }) {
  const { colors } = useTheme();
  const ordered = [...reps].sort((a, b) => Number(b.isOwner === true) - Number(a.isOwner === true));
  return (
    <AdminPanel>
      {ordered.map(({ id, repProfile, title, isOwner }) => (
        <View key={id}>
          <RepName isOwner={isOwner} profile={repProfile} />
          {title ? <Text color={colors.semiMuted}>{title}</Text> : null}
        </View>
      ))}
    </AdminPanel>
  );
}
