import { t } from '@/core/texts/translations';
import { getSettingsListRoute, getSettingsRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';

interface SettingsNavItem {
  readonly section: string;
  readonly label: string;
}

export function getCreativeSettingsNavItems(isAdmin = false): readonly SettingsNavItem[] {
  return [
    { section: 'profile', label: t('profile') },
    { section: 'website', label: t('portfolioWebsiteTitle') },
    { section: 'account', label: t('account') },
    { section: 'notifications', label: t('notifications') },
    { section: 'blocking', label: t('blocking') },
    ...(isAdmin ? [{ section: 'admin', label: t('admin') }] : []),
  ];
}

export function getOrgSettingsNavItems(isAdmin = false, isPublisher = false): readonly SettingsNavItem[] {
  return [
    { section: 'profile', label: t('profile') },
    { section: 'blocking', label: t('blocking') },
    { section: 'team', label: t('team') },
    { section: 'website', label: t('website') },
    { section: 'primary-contact', label: t('contactAndOwner') },
    { section: 'notifications', label: t('notifications') },
    ...(isPublisher ? [{ section: 'payouts', label: t('submissionPayouts') }] : []),
    ...(isAdmin ? [{ section: 'admin', label: t('admin') }] : []),
  ];
}

/** The settings of a profile; a section that it lacks becomes its first one. */
export function getRouteWithFallback(
  routeName: 'settings-list' | 'settings-detail',
  profileType: string,
  isAdmin: boolean,
  isPublisher: boolean,
  section: string | null | undefined,
  slug: string,
): RouteRecord {
  if (routeName === 'settings-list' && !section) return getSettingsListRoute({ slug });

  const items =
    profileType === 'organization'
      ? getOrgSettingsNavItems(isAdmin, isPublisher)
      : getCreativeSettingsNavItems(isAdmin);
  const item = items.find((candidate) => candidate.section === section) ?? items[0]!;
  return getSettingsRoute({ slug, section: item.section });
}
