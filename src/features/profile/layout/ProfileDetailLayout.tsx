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
      {(width) => {
        const hasSidebar = shouldShowProfileDetailSidebar(width);
        // The same views for both: a turned tablet or a panel beside the page closes nothing, and loads nothing again.
        return (
          <View style={hasSidebar && styles.columns}>
            <View style={[styles.profile, hasSidebar && { width: getProfileDetailSidebarWidth(width) }]}>
              {profileContent}
            </View>
            <View style={hasSidebar && styles.work}>{work}</View>
          </View>
        );
      }}
    </WidthView>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  profile: { paddingTop: 45 },
  work: { flex: 1, paddingTop: 20 },
});
