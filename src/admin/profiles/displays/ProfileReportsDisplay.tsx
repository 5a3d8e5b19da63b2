import { View } from 'react-native';

import { Text } from '@/ui/theme/Text';

import type { ProfileReport } from '../info/adminModeProfileInfo';
import { AdminPanel } from './AdminPanel';
import { LogTime } from './LogEntry';

/** What others told us of the profile. */
export function ProfileReportsDisplay({ reports }: { readonly reports: readonly ProfileReport[] }) {
  return (
    <AdminPanel>
      {reports.map(({ id, dateReported, reportType, reportText }) => (
        <View key={id}>
          <LogTime date={dateReported} />
          <Text weight={500}>{reportType}:</Text>
          {reportText ? <Text>{reportText}</Text> : null}
        </View>
      ))}
    </AdminPanel>
  );
}
