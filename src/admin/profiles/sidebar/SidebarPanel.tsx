import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AdminModeToggleButton } from '@/admin/moderation/AdminModeToggleButton';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { BottomNavSpacer, useNavDimensions } from '@/navigation/navDimensions';
import { RetryBoundary } from '@/ui/loading/RetryBoundary';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export const ADMIN_SIDEBAR_WIDTH = 320;

interface SidebarProps {
  readonly renderSidebarContent: () => ReactNode;
}

/** Lies over the right side of the screen, below its title. With nothing to say, it leaves what is there in sight. */
export function SidebarMobile({ renderSidebarContent }: SidebarProps) {
  const { topNavHeight, subnavHeight, insets } = useNavDimensions();
  const content = renderSidebarContent();
  if (!content) return null;
  return (
    <View style={[styles.overlay, { top: topNavHeight + subnavHeight + insets.top }]}>
      <SidebarPanel renderSidebarContent={() => content} />
    </View>
  );
}

/** Stands beside the screen. */
export function SidebarDesktop(props: SidebarProps) {
  const { colors } = useTheme();
  const { topNavHeight, insets } = useNavDimensions();
  return (
    <View style={[styles.column, { paddingTop: topNavHeight + insets.top, backgroundColor: colors.panel1 }]}>
      <SidebarPanel {...props} />
    </View>
  );
}

/** The page beside it stays, whatever a record may lack. */
function SidebarPanel({ renderSidebarContent }: SidebarProps) {
  const { colors } = useTheme();
  const isMobile = isMobileWidth(useWindowDimensions().width);
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor: colors.panel1 }}
    >
      <Text accessibilityRole="header" size={18} style={styles.title} weight={500}>
        {t('adminInfo')}
      </Text>
      <RetryBoundary>{renderSidebarContent()}</RetryBoundary>
      {isMobile ? <AdminModeToggleButton style={styles.toggle} /> : null}
      <BottomNavSpacer />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', right: 0, bottom: 0, width: ADMIN_SIDEBAR_WIDTH },
  column: { width: ADMIN_SIDEBAR_WIDTH },
  content: { padding: 15 },
  title: { paddingRight: 50, paddingBottom: 15 },
  toggle: { position: 'absolute', top: 8, right: 10 },
});
