import type { ComponentType, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useSensitiveContentContext } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { getAdminRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';
import { FollowedIcon } from '@/ui/icons/FollowedIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { PublisherDashboardIcon } from '@/ui/icons/PublisherDashboardIcon';
import { SearchIcon2 } from '@/ui/icons/SearchIcon2';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminModeToggleButton } from './AdminModeToggleButton';

const LINKS = [
  { label: 'dashboard', icon: PublisherDashboardIcon, subpath: '/dashboard' },
  { label: 'profiles', icon: SearchIcon2, subpath: '/profiles' },
  { label: 'portfolioReview', icon: FollowedIcon, subpath: '/portfolio-review' },
] as const;

/** What staff need from anywhere: the pages they use most, and the two switches of the device. */
export function AdminQuickMenu({ onClose }: { readonly onClose: () => void }) {
  const { colors } = useTheme();
  const [adminMode, toggleAdminMode] = useAdminModeToggle();
  const { alwaysShowSensitive, toggleAlwaysShowSensitive } = useSensitiveContentContext();

  return (
    <View style={[styles.card, { backgroundColor: colors.panel1 }]}>
      {LINKS.map(({ label, icon, subpath }) => (
        <MenuItem icon={icon} key={label} label={t(label)} onPress={onClose} route={getAdminRoute(subpath)} />
      ))}
      <View style={[styles.divider, { backgroundColor: colors.divider }]} />
      <MenuSwitch isOn={Boolean(adminMode)} label={t('adminMode')} onToggle={toggleAdminMode}>
        <View style={{ opacity: adminMode ? 1 : 0.35 }}>
          <AdminModeToggleButton size={30} />
        </View>
      </MenuSwitch>
      <MenuSwitch
        isOn={Boolean(alwaysShowSensitive)}
        label={t('alwaysShowSensitive')}
        onToggle={toggleAlwaysShowSensitive}
      >
        <View
          style={[
            styles.marker,
            { backgroundColor: alwaysShowSensitive ? colors.destructiveFg : colors.panel2 },
          ]}
        >
          <SensitiveContentIcon color={alwaysShowSensitive ? colors.fg : colors.veryMuted} size={18} />
        </View>
      </MenuSwitch>
    </View>
  );
}

interface MenuItemProps {
  readonly label: string;
  readonly icon: ComponentType<IconProps>;
  readonly route: RouteRecord;
  readonly onPress: () => void;
}

function MenuItem({ label, icon: Icon, route, onPress }: MenuItemProps) {
  const { colors } = useTheme();
  return (
    <Link {...route} onPress={onPress}>
      <View style={styles.row}>
        <View style={styles.icon}>
          <Icon color={colors.fg} size={20} />
        </View>
        <Text size={15} weight={500}>
          {label}
        </Text>
      </View>
    </Link>
  );
}

interface MenuSwitchProps {
  readonly label: string;
  readonly isOn: boolean;
  readonly onToggle: (() => void) | null;
  readonly children: ReactNode;
}

function MenuSwitch({ label, isOn, onToggle, children }: MenuSwitchProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="switch"
      aria-checked={isOn}
      onPress={onToggle}
      style={styles.row}
    >
      <View style={styles.icon}>{children}</View>
      <Text color={isOn ? colors.fg : colors.semiMuted} size={15} weight={500}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48, paddingHorizontal: 12 },
  icon: { width: 30, alignItems: 'center' },
  divider: { height: 1, marginVertical: 8 },
  marker: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
});
