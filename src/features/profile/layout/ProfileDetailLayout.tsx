import { type ReactNode, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { WidthView } from '@/ui/controls/WidthView';

import { getProfileDetailSidebarWidth, shouldShowProfileDetailSidebar } from './profileSidebar';

interface ProfileDetailLayoutProps {
  /** Who they are. */
  readonly profileContent: ReactNode;
  /** What they made. */
  readonly workContent: ReactNode;
  /** A web page needs these; the app measures. */
  readonly showingSwitcher?: boolean;
  readonly isUnclaimed?: boolean;
  readonly forceNative?: boolean;
}

/** The two parts of a profile's page, one above the other or, on a wide screen, side by side. */
export function ProfileDetailLayout({ profileContent, workContent }: ProfileDetailLayoutProps) {
  // A press opens the page at once with who they are; the works come a picture later.
  const isWorkDue = useDeferredValue(true, false);
  const work = isWorkDue ? workContent : null;
  return (
    <WidthView>
      {(width) =>
        shouldShowProfileDetailSidebar(width) ? (
          <View style={styles.columns}>
            <View style={[styles.sidebar, { width: getProfileDetailSidebarWidth(width) }]}>
              {profileContent}
            </View>
            <View style={styles.work}>{work}</View>
          </View>
        ) : (
          <View style={styles.stack}>
            {profileContent}
            {work}
          </View>
        )
      }
    </WidthView>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  sidebar: { paddingTop: 45 },
  work: { flex: 1, paddingTop: 20 },
  stack: { paddingTop: 45 },
});
