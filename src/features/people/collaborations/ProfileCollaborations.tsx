import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { Collaborator } from '@/domain/profile/collaborator';
import { canViewProfileContent, isConnectionsOnly } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName, getFirstName } from '@/domain/profile/profileNames';
import { useIsNewVisit } from '@/navigation/useIsNewVisit';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { UnseenText } from '@/ui/theme/UnseenText';

import { OverlappingHeadshots } from '../cards/OverlappingHeadshots';
import type { PicturedProfile } from '../headshot/Headshot';
import { useProfileBestCollaborators } from './useProfileBestCollaborators';

const SHOWN_HEADSHOTS = 3;
const SHOWN_NAMES = 2;
const HIDDEN_PEOPLE: readonly PicturedProfile[] = ['a', 'b', 'c', 'd', 'e'].map((slug) => ({
  slug,
  fullName: '?',
  headshotUuid: null,
}));

interface ProfileCollaborationsProps {
  readonly profile: Profile;
  readonly collabCount: number | null;
  readonly followed: boolean | null;
  readonly isOwner: boolean;
}

/** One line about the people that a member worked with most. */
export function ProfileCollaborations(props: ProfileCollaborationsProps) {
  const { profile, collabCount, followed, isOwner } = props;
  const { theme, colors } = useTheme();
  const viewerSession = useSession();
  // Back from another screen, the member finds the page as it was.
  const revalidate = useIsNewVisit();
  const collaborators = useProfileBestCollaborators(profile.slug, { revalidate, deboostSensitive: true });
  if (!collaborators) {
    return (
      <View style={styles.row}>
        <UnseenText>{t('loading')}</UnseenText>
      </View>
    );
  }

  const followedBack = profile.followedBack ?? null;
  const isViewable = canViewProfileContent({ isOwner, viewerSession, profile, followed, followedBack });
  const shown = chooseCollaborators(collaborators);
  if (isViewable && shown.length === 0) {
    return (
      <View style={styles.row}>
        <Text color={colors.mutedText} size={14}>
          {t('noCollaborationsYet')}
        </Text>
      </View>
    );
  }

  return (
    <View style={styles.row}>
      <OverlappingHeadshots
        fadeAfterFirst={false}
        headshotBg={theme === 'light' ? colors.panel4 : colors.panel3}
        offset={20}
        outlineColor={colors.bg}
        profiles={isViewable ? shown : HIDDEN_PEOPLE}
        size={30}
      />
      <Text color={colors.semiMuted} lineHeight={1.3} size={12} style={styles.text}>
        {isViewable ? describeCollaborators(shown, collabCount) : getHint(profile)}
      </Text>
    </View>
  );
}

/** The faces that people may know come first. */
export function chooseCollaborators(collaborators: readonly Collaborator[]): readonly Profile[] {
  const profiles = collaborators.map(({ profile }) => profile);
  const [withFace, without] = [true, false].map((hasFace) =>
    profiles.filter(({ headshotUuid }) => Boolean(headshotUuid) === hasFace),
  ) as [Profile[], Profile[]];
  return [...withFace, ...without].slice(0, SHOWN_HEADSHOTS);
}

export function describeCollaborators(shown: readonly Profile[], collabCount: number | null): string {
  const names = shown.slice(0, SHOWN_NAMES).map(({ fullName }) => getCleanName(fullName));
  const otherCount = (collabCount ?? 0) - names.length;
  const others = otherCount > 0 ? [t('andOthers', { count: formatCount(otherCount) })] : [];
  return `Worked with ${[...names, ...others].join(', ')}`;
}

function getHint(profile: Profile): string {
  return isConnectionsOnly(profile)
    ? t('connectToView', { name: getFirstName(profile.fullName) })
    : t('signUpOrLogInToView');
}

const styles = StyleSheet.create({
  row: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1 },
});
