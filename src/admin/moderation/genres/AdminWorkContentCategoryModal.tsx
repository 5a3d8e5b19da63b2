import { StyleSheet, View } from 'react-native';

import { formatUrl, titleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { ContentCategory } from '@/domain/works/contentCategory';
import { getAdminRoute, getProfileRoute } from '@/navigation/routeHelpers';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import { Link, TextLink } from '@/ui/navigation/Link';
import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminSidebarMetadata, toDate } from '../../kit/AdminSidebarMetadata';
import type { ContentCategoryAdmin } from './workGenreAdmin';

interface AdminWorkContentCategoryModalProps {
  readonly wcc: ContentCategoryAdmin;
  readonly onClose: () => void;
}

/** One genre of a work: how the work came by it, and who made the genre. */
export function AdminWorkContentCategoryModal({ wcc, onClose }: AdminWorkContentCategoryModalProps) {
  const { colors } = useTheme();
  const { contentCategory: genre, workContentCategory: assignment } = wcc;
  const { createdBy } = assignment;

  return (
    <ContentModal
      accessibilityLabel={genre.displayName}
      closeOnNav
      header={
        <View style={styles.title}>
          <Text accessibilityRole="header" size={18} weight={600}>
            {genre.displayName}
            {genre.adminOnly ? ` (${t('adminOnly')})` : ''}
          </Text>
          {genre.approved ? <CheckThickIcon color={colors.successText} size={16} /> : null}
        </View>
      }
      onClose={onClose}
    >
      <View style={styles.body}>
        <AdminSidebarMetadata
          fields={[
            { label: t('assigned'), value: toDate(assignment.dateCreated) },
            {
              label: t('assigner'),
              value: createdBy ? (
                <TextLink {...getAdminRoute(`/profile/${createdBy}`)} textDecoration="underline">
                  {t('profile')} {createdBy}
                </TextLink>
              ) : null,
            },
            { label: t('showDate'), value: toDate(assignment.showDate) },
            { label: t('deleteDate'), value: toDate(assignment.dateDeleted) },
            { label: t('primaryGenre'), value: String(assignment.isPrimary) },
            { label: t('muted'), value: String(assignment.muted) },
            { label: t('mutedDate'), value: toDate(assignment.dateMuted) },
            { label: t('boost'), value: assignment.boost === null ? null : String(assignment.boost) },
          ]}
          fieldStyle={styles.field}
        />
        <View style={[styles.divider, { backgroundColor: colors.divider }]} />
        <View style={styles.heading}>
          <Text accessibilityRole="header" size={16} weight={600}>
            {t('contentCategory')}
          </Text>
          <Link {...getAdminRoute(getGenreSubpath(genre))} accessibilityLabel={t('editGenre')} hitSlop={14}>
            <EditIcon color={colors.semiMuted} size={16} />
          </Link>
        </View>
        <AdminSidebarMetadata
          fields={[
            { label: t('type'), value: genre.categoryType ? titleCase(genre.categoryType) : null },
            { label: t('genreId'), value: genre.id },
            { label: t('slug'), value: genre.slug },
            { label: t('description'), value: genre.description || null },
          ]}
          fieldStyle={styles.field}
        />
        <Provenance genre={genre} />
      </View>
    </ContentModal>
  );
}

function Provenance({ genre }: { readonly genre: ContentCategory }) {
  const { createdBy, approvedBy, updatedBy, deletedBy } = genre;
  return (
    <View style={styles.provenance}>
      <Line date={genre.createdDate} profile={createdBy} text={t('createdBy')} />
      {approvedBy ? <Line profile={approvedBy} text={t('approvedBy')} /> : null}
      {updatedBy ? <Line date={genre.dateUpdated} profile={updatedBy} text={t('lastUpdatedBy')} /> : null}
      {deletedBy ? <Line date={genre.dateDeleted} profile={deletedBy} text={t('deletedBy')} /> : null}
    </View>
  );
}

interface LineProps {
  readonly text: string;
  /** Without one, the service did it by itself. */
  readonly profile?: Pick<Profile, 'slug' | 'fullName'> | null;
  readonly date?: number | null;
}

function Line({ text, profile, date }: LineProps) {
  const { colors } = useTheme();
  return (
    <Text color={colors.mutedText} size={13}>
      · {text}{' '}
      {profile ? (
        <TextLink {...getProfileRoute(profile.slug)} textDecoration="underline">
          {profile.fullName}
        </TextLink>
      ) : (
        t('pelgraSystem')
      )}
      {date ? (
        <>
          {` ${t('onDate')} `}
          <NiceDate date={date} />
        </>
      ) : null}
    </Text>
  );
}

/** Where the web app finds the genre, and lets staff change it. */
function getGenreSubpath(genre: ContentCategory): string {
  return formatUrl('/content-categories', {
    adminOnly: Boolean(genre.adminOnly),
    approvedOnly: Boolean(genre.approved),
    includeDeleted: Boolean(genre.dateDeleted),
    displayName: (genre.displayName ?? '').replace('Admin:', '').trim(),
  });
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 20 },
  body: { paddingHorizontal: 20, paddingBottom: 40 },
  field: { marginBottom: 10 },
  divider: { height: 1, marginVertical: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 10 },
  provenance: { gap: 6, marginTop: 10 },
});
