import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import type { JobPaymentInfo } from '@/domain/jobs/jobPost';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { useTheme } from '@/ui/theme/themes';

import type { ChangeLogEntryProps } from './changeLogEntry';
import { ChangeLogListItem } from './ChangeLogListItem';

/** Up to the middle of the headshots. */
const LINE_LEFT = 24.5;

/** What happened, entry by entry along a line. The newest comes first. */
export function ChangeLogList({ changeLogs }: { readonly changeLogs: readonly ChangeLogEntryProps[] }) {
  const { colors } = useTheme();
  const isViewerAdmin = isStaffAdmin(useSession());
  const line = <View style={[styles.line, { backgroundColor: colors.divider }]} />;

  return (
    <View>
      {line}
      {pairPayments(changeLogs).map((entry, index) => (
        <View key={changeLogs.length - index} style={styles.entry}>
          {entry.isNew ? (
            <View
              style={[
                styles.news,
                { backgroundColor: colors.unseenContentBg, borderLeftColor: colors.accent },
              ]}
            />
          ) : null}
          {entry.isNew ? line : null}
          <ChangeLogListItem {...entry} isViewerAdmin={isViewerAdmin} showProfile showTimestamp />
        </View>
      ))}
    </View>
  );
}

/** Tells each entry what was paid before it. */
function pairPayments(changeLogs: readonly ChangeLogEntryProps[]) {
  let prevPaymentInfo: JobPaymentInfo | null = null;
  return [...changeLogs]
    .reverse()
    .map((entry) => {
      const paired = { ...entry, prevPaymentInfo };
      prevPaymentInfo = entry.paymentInfo ?? prevPaymentInfo;
      return paired;
    })
    .reverse();
}

const styles = StyleSheet.create({
  line: { position: 'absolute', top: 10, bottom: 30, left: LINE_LEFT, width: 1 },
  entry: { marginBottom: 20 },
  news: {
    position: 'absolute',
    top: -8,
    right: 0,
    bottom: -8,
    left: -10,
    borderLeftWidth: 3,
  },
});
