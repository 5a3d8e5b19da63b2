import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getAddWorkRoute, getProfileRoute, getSettingsListRoute } from '@/navigation/routeHelpers';
import { MenuItem } from '@/ui/controls/settings/MenuItem';
import { PressableRow } from '@/ui/controls/settings/PressableRow';
import { EmailIcon } from '@/ui/icons/EmailIcon';
import { PlusCircleOutlineIcon } from '@/ui/icons/PlusCircleOutlineIcon';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { SettingsOutlineIcon } from '@/ui/icons/SettingsOutlineIcon';
import { Link } from '@/ui/navigation/Link';

import { MenuSection } from './MenuSection';
import { ProfileSectionHeading } from './ProfileSectionHeading';

interface OwnSectionProps {
  readonly profile: Profile;
  /** Who acts for organisations posts and invites in their names. */
  readonly hasOrgs: boolean;
}

export function OwnSection({ profile, hasOrgs }: OwnSectionProps) {
  const { slug } = profile;
  return (
    <MenuSection>
      <Link
        {...getProfileRoute(slug)}
        as={PressableRow}
        style={[styles.heading, { paddingLeft: hasOrgs ? 28 : 16 }]}
      >
        <ProfileSectionHeading profile={profile} showHeadshot={!hasOrgs} />
      </Link>
      <MenuItem
        icon={ProfileIcon}
        label={t(hasOrgs ? 'personalProfile' : 'profile')}
        route={getProfileRoute(slug)}
      />
      {hasOrgs ? null : (
        <>
          <MenuItem
            icon={PlusCircleOutlineIcon}
            label={t('postPhotos')}
            route={getAddWorkRoute({ slug, source: 'menu' })}
          />
          <MenuItem icon={EmailIcon} label={t('invitePeople')} route={{ routeName: 'invite' }} />
        </>
      )}
      <MenuItem icon={SettingsOutlineIcon} label={t('settings')} route={getSettingsListRoute({ slug })} />
    </MenuSection>
  );
}

const styles = StyleSheet.create({ heading: { paddingRight: 18, paddingVertical: 8 } });
