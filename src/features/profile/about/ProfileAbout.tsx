import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { normalizeContactInfo } from '@/domain/links/contactLinks';
import { countMeasurements } from '@/domain/measurements/measurements';
import { MeasurementsTable } from '@/domain/measurements/MeasurementsTable';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { getLocales } from '@/platform/device';
import { ContentWithShowMore } from '@/ui/controls/ContentWithShowMore';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getBioFiller } from './aboutRules';
import { MembershipRow } from './MembershipRow';
import { ProfileLinks } from './ProfileLinks';
import { ProfileWorkGenres } from './ProfileWorkGenres';
import { WorkPreferencesBox } from './WorkPreferencesBox';

const LONG_BIO = 1000;
const FOLDED_BIO_HEIGHT = 300;
const MEASUREMENT_ROW_HEIGHT = 51;

export interface ProfileAboutProps {
  readonly profile: Profile;
  readonly detail: ProfileDetail;
  readonly followed?: boolean | null;
  readonly isOwner: boolean;
  /** Says in a few words who they are when they didn't. */
  readonly showBioFiller?: boolean;
  /** In place of what they are open to. */
  readonly workPrefsContent?: ReactNode;
  /** The genre by which the works are chosen. */
  readonly selectedGenre?: string | null;
  /** Without it, there are no genres to choose. */
  readonly onSelectGenre?: (slug: string) => void;
}

/** Who a person is besides the photos. */
export function ProfileAbout(props: ProfileAboutProps) {
  const { profile, detail, followed, isOwner, showBioFiller, workPrefsContent } = props;
  const { selectedGenre = null, onSelectGenre } = props;
  const { colors } = useTheme();
  const { measurements, tagline } = detail;
  const isUnclaimed = profile.securityLevel === UnclaimedLevel;
  const bio = detail.bio?.trim() || (showBioFiller && !isUnclaimed ? getBioFiller(profile) : '');
  const measurementRows = Math.ceil(countMeasurements(measurements) / 2);

  return (
    <View style={styles.rows}>
      {workPrefsContent ??
        (detail.paidProjects || detail.unpaidCollaborations ? (
          <WorkPreferencesBox detail={detail} profile={profile} />
        ) : null)}
      {measurements && measurementRows > 0 ? (
        <View style={[styles.measurements, { borderColor: colors.divider }]}>
          <View style={{ minHeight: measurementRows * MEASUREMENT_ROW_HEIGHT }}>
            <MeasurementsTable
              gender={profile.gender}
              language={getLocales()[0]?.languageTag}
              measurements={measurements}
            />
          </View>
        </View>
      ) : null}
      <ProfileLinks
        contact={normalizeContactInfo(detail.contact ?? {})}
        detail={detail}
        followed={followed}
        isOwner={isOwner}
        profile={profile}
      />
      {tagline?.trim() ? (
        <Text lineHeight={1.5} size={14} weight={detail.bio?.trim() ? 600 : 400}>
          {tagline}
        </Text>
      ) : null}
      {bio ? (
        <ContentWithShowMore
          bg={isUnclaimed ? colors.panel1 : colors.bg}
          enabled={bio.length > LONG_BIO}
          maxHeight={FOLDED_BIO_HEIGHT}
        >
          <Text lineHeight={1.5} size={14}>
            {bio}
          </Text>
        </ContentWithShowMore>
      ) : null}
      {!isUnclaimed && onSelectGenre ? (
        <ProfileWorkGenres
          onSelectGenre={onSelectGenre}
          profileSlug={profile.slug}
          selectedGenre={selectedGenre}
        />
      ) : null}
      <MembershipRow joinDate={detail.joinDate} profile={profile} />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 16 },
  measurements: { borderBottomWidth: 1, paddingBottom: 6 },
});
