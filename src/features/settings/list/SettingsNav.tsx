import { StyleSheet, View } from 'react-native';

import { getSelectableProfiles } from '@/core/session/managedProfiles';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { OrganizationAccountType } from '@/core/vocabulary/enums';
import { getAdminRoute, getProfileRoute } from '@/navigation/routeHelpers';
import { PressableRow } from '@/ui/controls/settings/PressableRow';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Link, TextLink } from '@/ui/navigation/Link';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { hasSettingsSection } from '../detail/settingsSections';
import {
  getCreativeSettingsNavItems,
  getOrgSettingsNavItems,
  getRouteWithFallback,
} from './settingsNavItems';

const TITLES = {
  agency: 'agencySettings',
  brand: 'brandSettings',
  business: 'businessSettings',
  publisher: 'publisherSettings',
} as const;

interface SettingsNavProps {
  readonly slug: string;
  readonly profileId?: number | null;
  readonly profileType: OrganizationAccountType | 'creative';
  readonly selectedSection?: string | null;
  readonly hasMultipleProfiles: boolean;
  readonly hasMobileWidth: boolean;
  readonly isAdmin?: boolean;
  readonly isPublisher?: boolean;
}

/** The sections of a profile's settings. */
export function SettingsNav(props: SettingsNavProps) {
  const { profileId, profileType, selectedSection, hasMultipleProfiles, hasMobileWidth } = props;
  const { isAdmin = false, isPublisher = false } = props;
  const { colors } = useTheme();
  const ownProfiles = getSelectableProfiles(useLoggedInSession());
  // The record may be from before a new name, or know one that the session doesn't: that decides what may be opened.
  const slug = ownProfiles.find(({ id }) => id === profileId)?.slug ?? props.slug;
  const accountType = profileType === 'creative' ? 'creative' : 'organization';
  const items =
    profileType === 'creative'
      ? getCreativeSettingsNavItems(isAdmin)
      : getOrgSettingsNavItems(isAdmin, isPublisher);
  const plainTitle = hasMultipleProfiles ? 'personalSettings' : 'settings';
  const title = profileType === 'creative' ? plainTitle : (TITLES[profileType] ?? plainTitle);

  return (
    <View style={hasMobileWidth ? styles.whole : styles.side}>
      <Text accessibilityRole="header" size={24} style={styles.title} weight={600}>
        {t(title)}
      </Text>
      <ScrollViewWithContext id="settings-list-scrollview" style={hasMobileWidth && styles.whole}>
        {items
          .filter(({ section }) => hasSettingsSection({ profileType: accountType }, section))
          .map(({ section, label }) => {
            const isSelected = section === selectedSection;
            return (
              <Link
                {...getRouteWithFallback('settings-detail', accountType, isAdmin, isPublisher, section, slug)}
                aria-selected={isSelected}
                as={PressableRow}
                key={section}
                style={[styles.row, { borderBottomColor: colors.divider }]}
              >
                <Text size={16} style={styles.label} weight={isSelected ? 600 : 400}>
                  {label}
                </Text>
                <ChevronRightIcon color={isSelected ? colors.fg : colors.muted} size={16} />
              </Link>
            );
          })}
        {isAdmin ? (
          <View style={styles.staff}>
            {profileId ? (
              <TextLink {...getAdminRoute(`/profile/${profileId}`)} size={16} weight={500}>
                {t('adminDetail')}
              </TextLink>
            ) : null}
            <TextLink {...getProfileRoute(slug)} size={16} weight={500}>
              {t('returnToProfile')}
            </TextLink>
          </View>
        ) : null}
      </ScrollViewWithContext>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  side: { width: 280 },
  title: { paddingBottom: 10, paddingHorizontal: 20 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
  },
  label: { flex: 1 },
  staff: { gap: 20, padding: 20 },
});
