import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { formatLocaleDate } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { canEditPublication } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { OrgActionBar } from '@/features/get-published/call/OrgActionBar';
import { OrgMasthead } from '@/features/get-published/call/top/OrgMasthead';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { isPublicationTypeIssue, type Publication } from '../publication';
import { PublicationCover } from './PublicationCover';
import { PublicationLinks } from './PublicationLinks';
import { breakPublicationTitle } from './publicationTitle';

interface PublicationInfoProps {
  readonly publication: Publication;
  readonly org: Profile;
  readonly onRefresh: () => unknown;
}

/** Whose publication it is, what it is called, and where to get it. */
export function PublicationInfo({ publication, org, onRefresh }: PublicationInfoProps) {
  const { title, publicationType, releaseDate, cover } = publication;
  const canEdit = canEditPublication(useSession(), publication);
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      <OrgMasthead logoWidth={150} org={org} />
      <View style={styles.actions}>
        <OrgActionBar
          buttonHeight={36}
          buttonTextSize={14}
          followButtonStyle="outline"
          org={org}
          showViewProfile
        />
      </View>
      <View style={styles.title}>
        <Text accessibilityRole="header" center lineHeight={1.1} size={24} weight={600}>
          {breakPublicationTitle(title)}
        </Text>
        {releaseDate ? (
          <Text center color={colors.mutedText}>
            {t('releasedDate', { date: formatLocaleDate(releaseDate) })}
          </Text>
        ) : null}
      </View>
      {isPublicationTypeIssue(publicationType) && (cover || canEdit) ? (
        <View style={styles.cover}>
          <PublicationCover canEdit={canEdit} onRefresh={onRefresh} publication={publication} />
        </View>
      ) : null}
      <PublicationLinks publication={publication} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  actions: { width: '100%', maxWidth: 300, marginTop: 20 },
  title: { gap: 8, marginTop: 60 },
  cover: { width: '100%', maxWidth: 300, marginTop: 20 },
});
