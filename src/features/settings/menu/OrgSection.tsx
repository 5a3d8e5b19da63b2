import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import {
  getAddWorkRoute,
  getProfileRoute,
  getPublisherDashboardRoute,
  getSettingsListRoute,
} from '@/navigation/routeHelpers';
import { MenuItem } from '@/ui/controls/settings/MenuItem';
import { PressableRow } from '@/ui/controls/settings/PressableRow';
import { getHelpCenterUrl, PUB_COURSE_INTRO_ARTICLE_ID } from '@/ui/help/helpArticles';
import { EmailIcon } from '@/ui/icons/EmailIcon';
import { PlusCircleOutlineIcon } from '@/ui/icons/PlusCircleOutlineIcon';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { PublisherDashboardIcon } from '@/ui/icons/PublisherDashboardIcon';
import { RocketColoredIcon } from '@/ui/icons/RocketColoredIcon';
import { SettingsOutlineIcon } from '@/ui/icons/SettingsOutlineIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { MenuSection } from './MenuSection';
import { ProfileSectionHeading } from './ProfileSectionHeading';

const LABELS = {
  publisher: { profile: 'publisherProfile', settings: 'publisherSettings' },
  business: { profile: 'businessProfile', settings: 'businessSettings' },
  brand: { profile: 'brandProfile', settings: 'brandSettings' },
  agency: { profile: 'agencyProfile', settings: 'agencySettings' },
  other: { profile: 'profile', settings: 'settings' },
} as const;

interface OrgSectionProps {
  readonly org: Profile;
  readonly isFirst: boolean;
}

/** What a member does for an organisation that they represent. */
export function OrgSection({ org, isFirst }: OrgSectionProps) {
  const { slug, organizationAccountType, acceptsSubmissions } = org;
  const isPublisher = isPublisherProfile(org);
  const labels = LABELS[organizationAccountType ?? 'other'] ?? LABELS.other;

  return (
    <MenuSection>
      <Link {...getProfileRoute(slug)} as={PressableRow} style={styles.heading}>
        <ProfileSectionHeading profile={org} showHeadshot={false} />
      </Link>
      <MenuItem icon={ProfileIcon} label={t(labels.profile)} route={getProfileRoute(slug)} />
      {isPublisher || acceptsSubmissions ? (
        <MenuItem
          icon={PublisherDashboardIcon}
          label={t('dashboard')}
          route={getPublisherDashboardRoute({ slug })}
        />
      ) : null}
      <MenuItem icon={PlusCircleOutlineIcon} label={t('postPhotos')} route={getAddWorkRoute({ slug })} />
      <MenuItem
        icon={EmailIcon}
        label={t('invitePeople')}
        route={{ routeName: 'invite', params: { slug } }}
      />
      <MenuItem
        icon={SettingsOutlineIcon}
        label={t(labels.settings)}
        route={getSettingsListRoute({ slug })}
      />
      {isFirst && isPublisher ? <CourseLink /> : null}
    </MenuSection>
  );
}

/** The course for those who run a magazine. */
function CourseLink() {
  const { colors } = useTheme();
  return (
    <Link as={PressableRow} href={getHelpCenterUrl(PUB_COURSE_INTRO_ARTICLE_ID)} style={styles.course}>
      <View style={styles.rocket}>
        <RocketColoredIcon color={colors.accent} size={36} />
      </View>
      <Text color={colors.accent} size={16} style={styles.courseLabel} weight={500}>
        {t('learnAndGrow')}
      </Text>
    </Link>
  );
}

const styles = StyleSheet.create({
  heading: { paddingRight: 18, paddingVertical: 8, paddingLeft: 28 },
  course: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 18 },
  rocket: { width: 50, alignItems: 'center' },
  courseLabel: { flex: 1 },
});
