import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatUrl, titleCase } from '@/core/texts/strings';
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

import { AdminSidebarMetadata } from '../../kit/AdminSidebarMetadata';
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
            {genre.adminOnly ? ' (Admin Only)' : ''}
          </Text>
          {genre.approved ? <CheckThickIcon color={colors.successText} size={16} /> : null}
        </View>
      }
      onClose={onClose}
    >
      <View style={styles.body}>
        <AdminSidebarMetadata
          fields={[
            { label: 'Assigned', value: toDate(assignment.dateCreated) },
            {
              label: 'Assigner',
              value: createdBy ? (
                <TextLink {...getAdminRoute(`/profile/${createdBy}`)} textDecoration="underline">
                  Profile {createdBy}
                </TextLink>
              ) : null,
            },
            { label: 'Show date', value: toDate(assignment.showDate) },
            { label: 'Delete date', value: toDate(assignment.dateDeleted) },
            { label: 'Primary', value: String(assignment.isPrimary) },
            { label: 'Muted', value: String(assignment.muted) },
            { label: 'Muted date', value: toDate(assignment.dateMuted) },
            { label: 'Boost', value: assignment.boost === null ? null : String(assignment.boost) },
          ]}
          fieldStyle={styles.field}
        />
        <View style={[styles.divider, { backgroundColor: colors.divider }]} />
        <View style={styles.heading}>
          <Text accessibilityRole="header" size={16} weight={600}>
            Content Category
          </Text>
          <Link {...getAdminRoute(getGenreSubpath(genre))} accessibilityLabel="Edit genre" hitSlop={14}>
            <EditIcon color={colors.semiMuted} size={16} />
          </Link>
        </View>
        <AdminSidebarMetadata
          fields={[
            { label: 'Type', value: genre.categoryType ? titleCase(genre.categoryType) : null },
            { label: 'ID', value: genre.id },
            { label: 'Slug', value: genre.slug },
            { label: 'Description', value: genre.description || null },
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
      <Line date={genre.createdDate} text="Created by">
        {createdBy ? <Person profile={createdBy} /> : 'Pelgra System'}
      </Line>
      {approvedBy ? (
        <Line text="Approved by">
          <Person profile={approvedBy} />
        </Line>
      ) : null}
      {updatedBy ? (
        <Line date={genre.dateUpdated} text="Last updated by">
          <Person profile={updatedBy} />
        </Line>
      ) : null}
      {deletedBy ? (
        <Line date={genre.dateDeleted} text="Deleted by">
          <Person profile={deletedBy} />
        </Line>
      ) : null}
    </View>
  );
}

interface LineProps {
  readonly text: string;
  readonly date?: number | null;
  readonly children: ReactNode;
}

function Line({ text, date, children }: LineProps) {
  const { colors } = useTheme();
  return (
    <Text color={colors.mutedText} size={13}>
      · {text} {children}
      {date ? (
        <>
          {' on '}
          <NiceDate date={date} />
        </>
      ) : null}
    </Text>
  );
}

function Person({ profile }: { readonly profile: Pick<Profile, 'slug' | 'fullName'> }) {
  return (
    <TextLink {...getProfileRoute(profile.slug)} textDecoration="underline">
      {profile.fullName}
    </TextLink>
  );
}

const toDate = (date: number | null | undefined) => (date ? new Date(date) : null);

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
