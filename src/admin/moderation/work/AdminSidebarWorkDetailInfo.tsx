import { StyleSheet, View } from 'react-native';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { formatLocaleDateTime } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import type { Work, WorkEditRight } from '@/domain/works/work';
import { getCreditsForDisplay } from '@/domain/works/workCredits';
import type { WorkOwnerInfo } from '@/domain/works/workSecurityInfo';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminSidebarMetadata } from '../../kit/AdminSidebarMetadata';
import { AdminWorkContentCategoryDisplay } from '../genres/AdminWorkContentCategoryDisplay';

interface AdminSidebarWorkDetailInfoProps {
  readonly work: Work;
  readonly ownerInfo: WorkOwnerInfo | null;
}

/** What staff look up about a work. */
export function AdminSidebarWorkDetailInfo({ work, ownerInfo }: AdminSidebarWorkDetailInfoProps) {
  const { colors } = useTheme();
  const editRights = ownerInfo?.editRights ?? [];
  return (
    <View style={styles.facts}>
      {work.isPrivate ? (
        <View style={[styles.private, { backgroundColor: colors.panel2 }]}>
          <Text size={12} weight={500}>
            {t('private')}
          </Text>
        </View>
      ) : null}
      <AdminSidebarMetadata
        fields={[
          {
            label: t('categories'),
            stacked: true,
            value: (
              <View style={{ minHeight: 29 }}>
                <AdminWorkContentCategoryDisplay workSlug={work.slug} />
              </View>
            ),
          },
          { label: t('workUploaded'), value: formatLocaleDateTime(work.dateCreated) },
          {
            label: t('workPosted'),
            value: work.dateMadePublic ? formatLocaleDateTime(work.dateMadePublic) : null,
          },
          { label: t('copyright'), value: <CopyrightDisplay work={work} /> },
          {
            label: t('editRights'),
            value:
              editRights.length > 0 ? (
                <EditRightsDisplay color={colors.semiMuted} editRights={editRights} size={12} />
              ) : null,
          },
        ]}
        fieldStyle={{ marginBottom: 10 }}
      />
    </View>
  );
}

/** Who posted the work, and whose it is if that is somebody else. */
function CopyrightDisplay({ work }: { readonly work: Work }) {
  const { colors } = useTheme();
  const { sortedCredits, opCredit } = getCreditsForDisplay({
    workCredits: work.credits,
    uploaderProfileId: work.uploaderProfileId,
    viewerProfileId: getViewerProfile(useSession())?.id,
  });
  const holders = sortedCredits.filter(({ copyrightHolder }) => copyrightHolder);
  const isPosterAlone = holders.length === 1 && holders[0] === opCredit;

  return (
    <>
      {opCredit ? <Text>{t('postedByOp', { name: opCredit.creditedProfile.fullName })}</Text> : null}
      {holders.length > 0 && !isPosterAlone ? (
        <Text color={colors.semiMuted}>
          © {holders.map(({ creditedProfile }) => creditedProfile.fullName).join(', ')}
        </Text>
      ) : null}
    </>
  );
}

interface EditRightsDisplayProps {
  readonly editRights: readonly WorkEditRight[];
  readonly size: number;
  readonly color: string;
}

function EditRightsDisplay({ editRights, size, color }: EditRightsDisplayProps) {
  return (
    <View style={{ gap: 6 }}>
      {editRights.map(({ id, profile, contentType }) => (
        <TextLink {...getProfileRoute(profile.slug)} color={color} key={id} size={size}>
          {profile.fullName}
          {contentType ? ` (${contentType})` : ''}
        </TextLink>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 10 },
  private: { alignSelf: 'flex-start', paddingHorizontal: 10, paddingVertical: 5, borderRadius: 6 },
});
