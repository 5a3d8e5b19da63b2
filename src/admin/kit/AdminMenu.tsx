import { Fragment, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { config } from '@/core/settings/config';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { linkKeys } from '@/platform/linkKeys';
import { openOutside } from '@/ui/navigation/openOutside';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getAdminMenuSections } from './adminMenuSections';

interface AdminMenuProps {
  /** Those above staff see all of it. */
  readonly isFullAdmin: boolean;
  /** A link was followed. */
  readonly onFollow?: () => void;
}

/** The index of the staff's pages. */
export function AdminMenu({ isFullAdmin, onFollow }: AdminMenuProps) {
  return getAdminMenuSections({ isFullAdmin }).map(({ title, links }) => (
    <MenuSection key={title} title={title}>
      {links.map(({ label, path, startsGroup }) => (
        <Fragment key={path}>
          {startsGroup ? <MenuSpacer /> : null}
          <MenuLink onFollow={onFollow} path={path}>
            {label}
          </MenuLink>
        </Fragment>
      ))}
    </MenuSection>
  ));
}

function MenuSection({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  return (
    <View>
      <Text accessibilityRole="header" size={15} style={styles.title} weight={600}>
        {title}
      </Text>
      {children}
      <MenuDivider />
    </View>
  );
}

interface MenuLinkProps {
  readonly path: string;
  readonly onFollow?: () => void;
  readonly children: string;
}

function MenuLink({ path, onFollow, children }: MenuLinkProps) {
  const { isMobile } = useTheme();
  const follow = () => {
    // A few pages are the web app's alone.
    if (!navigateToPath(path)) openOutside(config.appUrl + path);
    onFollow?.();
  };
  return (
    <Pressable
      {...linkKeys}
      accessibilityRole="link"
      onPress={follow}
      style={[styles.link, { paddingVertical: isMobile ? 10 : 5 }]}
    >
      <Text size={isMobile ? 18 : 15}>{children}</Text>
    </Pressable>
  );
}

function MenuSpacer() {
  return <View style={{ height: 15 }} />;
}

function MenuDivider() {
  const { colors } = useTheme();
  return <View style={{ height: 1, marginVertical: 15, backgroundColor: colors.divider }} />;
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 10, paddingBottom: 10 },
  link: { paddingRight: 5, paddingLeft: 20 },
});
