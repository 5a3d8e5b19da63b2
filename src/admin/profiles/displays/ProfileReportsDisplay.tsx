import { View } from 'react-native';

import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { ProfileReport } from '../info/adminModeProfileInfo';
import { AdminPanel } from './AdminPanel';

/** What others told us of the profile. */
export function ProfileReportsDisplay({ reports }: { readonly reports: readonly ProfileReport[] }) {
  const { colors } = useTheme();
  return (
    <AdminPanel>
      {reports.map(({ id, dateReported, reportType, reportText }) => (
        <View key={id}>
          <Text color={colors.semiMuted} size={12}>
            <NiceDate date={dateReported} time />
          </Text>
          <Text weight={500}>{reportType}:</Text>
          {reportText ? <Text>{reportText}</Text> : null}
        </View>
      ))}
    </AdminPanel>
  );
}
