import { StyleSheet, View } from 'react-native';

import { sortManagedReps } from '@/core/session/managedProfiles';
import type { Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { shouldShowProfileAbout } from '../about/aboutRules';
import { ProfileAbout } from '../about/ProfileAbout';
import { ProfileAboutCondensed } from '../about/ProfileAboutCondensed';
import { ProfileOrgsList } from './ProfileOrgsList';

const PADDING = 15;

interface MainBottomContentProps {
  readonly session: Session;
  readonly profile: Profile;
  readonly detail: ProfileDetail | null;
  readonly followed: boolean | null;
  readonly isOwner: boolean;
  readonly showSidebar: boolean;
  readonly containerWidth: number;
  readonly selectedGenre: string | null;
  readonly onSelectGenre: (slug: string) => void;
}

/** Whom a person works for, and what there is to know about them. */
export function ProfileDetailPersonMainBottomContent(props: MainBottomContentProps) {
  const { session, profile, detail, isOwner, showSidebar, containerWidth } = props;
  const { colors } = useTheme();
  if (!detail) return null;

  const seesAll = isOwner || isStaffAdmin(session);
  const companies = sortManagedReps(detail.managedReps ?? []).filter(
    ({ displayPublicly }) => seesAll || displayPublicly,
  );
  const about = {
    profile,
    detail,
    followed: props.followed,
    isOwner,
    selectedGenre: props.selectedGenre,
    onSelectGenre: props.onSelectGenre,
  };

  return (
    <View style={styles.sections}>
      {companies.length > 0 ? (
        <View style={[styles.companies, companies.length === 1 && styles.oneCompany]}>
          <Text caps color={colors.mutedText} size={12} style={styles.heading} weight={600}>
            {t('companies', { count: companies.length })}
          </Text>
          <ProfileOrgsList
            containerWidth={showSidebar ? containerWidth - (containerWidth >= 1200 ? 80 : 40) : undefined}
            managedReps={companies}
            paddingLeft={PADDING}
            scroll={!showSidebar}
          />
        </View>
      ) : null}
      {!shouldShowProfileAbout(profile, detail) ? null : showSidebar ||
        profile.securityLevel === UnclaimedLevel ? (
        <View style={styles.about}>
          <ProfileAbout {...about} />
        </View>
      ) : (
        <View style={styles.condensed}>
          <ProfileAboutCondensed {...about} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 20, paddingBottom: 20 },
  companies: { width: '100%', alignSelf: 'center', gap: 10 },
  oneCompany: { maxWidth: 440 },
  heading: { paddingHorizontal: PADDING },
  about: { paddingHorizontal: PADDING },
  condensed: { width: '100%', maxWidth: 450, alignSelf: 'center', paddingHorizontal: PADDING },
});
