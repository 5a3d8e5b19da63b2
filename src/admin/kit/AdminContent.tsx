import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isSuperAdmin } from '@/domain/profile/permissions';
import { ChevronLeftIcon } from '@/ui/icons/ChevronLeftIcon';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminMenu } from './AdminMenu';

/** The staff's index beside a page; on a phone it opens over the page. */
export function AdminContent({ children }: { readonly children: ReactNode }) {
  const isFullAdmin = isSuperAdmin(useLoggedInSession());
  const { colors, isMobile } = useTheme();
  const [isOpen, setIsOpen] = useState(!isMobile);
  const close = () => setIsOpen(false);

  if (!isMobile) {
    return (
      <View style={[styles.area, styles.wide, { backgroundColor: colors.bg }]}>
        <ScrollView
          contentContainerStyle={styles.menu}
          style={[styles.column, { backgroundColor: colors.panel0 }]}
        >
          <AdminMenu isFullAdmin={isFullAdmin} />
        </ScrollView>
        {children}
      </View>
    );
  }
  return (
    <View style={[styles.area, { backgroundColor: colors.bg }]}>
      <View style={[styles.strip, { borderBottomColor: colors.divider }]}>
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setIsOpen(true)}
          style={styles.opener}
        >
          <ChevronLeftIcon color={colors.fg} size={16} />
          <Text size={16}>{t('adminMenu')}</Text>
        </Pressable>
      </View>
      {children}
      {isOpen ? (
        <ScrollView style={[StyleSheet.absoluteFill, { backgroundColor: colors.panel0 }]}>
          <Pressable accessible={false} onPress={close} style={styles.menu}>
            <AdminMenu isFullAdmin={isFullAdmin} onFollow={close} />
          </Pressable>
        </ScrollView>
      ) : null}
    </View>
  );
}

/** The scrolling ground of a staff page. */
export function AdminContentContainer({ children }: { readonly children: ReactNode }) {
  const { isMobile } = useTheme();
  return (
    <ScrollViewWithContext
      contentContainerStyle={isMobile ? styles.narrowContent : styles.wideContent}
      keyboardShouldPersistTaps="handled"
      scrollToFocusedInput
      showKeyboardSpacer
      style={styles.area}
    >
      {children}
    </ScrollViewWithContext>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  wide: { flexDirection: 'row' },
  column: { flexGrow: 0, width: 230 },
  menu: { minHeight: '100%', paddingHorizontal: 5, paddingVertical: 15 },
  strip: { height: 45, paddingHorizontal: 15, borderBottomWidth: 1 },
  opener: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  narrowContent: { paddingHorizontal: 15, paddingBottom: 60 },
  wideContent: { paddingHorizontal: 40, paddingTop: 15, paddingBottom: 60 },
});
