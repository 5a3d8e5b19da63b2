import { StyleSheet, View } from 'react-native';

import type { FeedRow, Work } from '@/domain/works/work';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminSidebarMetadata } from '../kit/AdminSidebarMetadata';
import { AdminWorkContentCategoryDisplay } from './genres/AdminWorkContentCategoryDisplay';
import { AdminWorkMetadataDisplay } from './metadata/AdminWorkMetadataDisplay';
import { useAdminWorkMetadata } from './metadata/useAdminWorkMetadata';
import { WorkMetadataDisplay } from './metadata/WorkMetadataDisplay';
import { toTwoDecimals } from './toTwoDecimals';
import { getSearchFields } from './WorkModeratorMenuModal';

interface WorkFeedInfoModalProps {
  readonly work: Work;
  readonly onRefreshWork: () => void;
  readonly onClose: () => void;
}

/** Why a feed or a search shows a work where it does. */
export function WorkFeedInfoModal({ work, onRefreshWork, onClose }: WorkFeedInfoModalProps) {
  const { colors } = useTheme();
  const metadataCtx = useAdminWorkMetadata(work.slug);
  const { feedRow, searchRow } = work;
  const fields = feedRow ? getFeedFields(work, feedRow) : searchRow ? getSearchFields(searchRow) : null;

  return (
    <ContentModal accessibilityLabel="Feed Info" closeOnNav onClose={onClose} topSnapPoint="85%">
      <View style={styles.body}>
        <Heading>Feed Info</Heading>
        {fields ? (
          <AdminSidebarMetadata fields={fields} labelAlign="right" labelStyle={{ width: 150 }} />
        ) : (
          <Text color={colors.muted} size={16} weight={500}>
            No feed info
          </Text>
        )}
        <View style={styles.section}>
          <Heading>Content Categories</Heading>
          <View style={{ minHeight: 29 }}>
            <AdminWorkContentCategoryDisplay workSlug={work.slug} />
          </View>
        </View>
        <View style={styles.section}>
          <Heading>Metadata</Heading>
          <AdminWorkMetadataDisplay metadataCtx={metadataCtx} onRefresh={onRefreshWork} work={work} />
        </View>
        {metadataCtx.workMetadata ? (
          <View style={styles.section}>
            <WorkMetadataDisplay workMetadata={metadataCtx.workMetadata} />
          </View>
        ) : null}
        <Link {...getAdminRoute(`/works/${work.slug}`)} style={styles.link}>
          <Text color={colors.semiMuted} textDecoration="underline">
            View admin detail
          </Text>
        </Link>
      </View>
    </ContentModal>
  );
}

function getFeedFields(work: Pick<Work, 'dateCreated' | 'dateMadePublic'>, row: FeedRow) {
  const { postCount, postSumScore } = row;
  return [
    { label: 'Score', value: toTwoDecimals(row.score) },
    { label: 'Score boost', value: toTwoDecimals(row.scoreBoost) },
    { label: 'Fresh boost', value: toTwoDecimals(row.freshBoost) },
    { label: 'Show date', value: new Date(row.showDate) },
    { label: 'Post date', value: work.dateMadePublic ? new Date(work.dateMadePublic) : null },
    { label: 'Upload date', value: new Date(work.dateCreated) },
    { label: 'Editorial count', value: row.editorialCount || null },
    { label: 'Editorial ID', value: row.editorialId ?? null },
    { label: 'Post batch count', value: postCount || null },
    { label: 'Post batch sum score', value: toTwoDecimals(postSumScore || null) },
    {
      label: 'Post batch avg score',
      value: postSumScore && postCount ? toTwoDecimals(postSumScore / postCount) : null,
    },
  ];
}

function Heading({ children }: { readonly children: string }) {
  return (
    <Text accessibilityRole="header" size={16} style={styles.heading} weight={600}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  body: { padding: 30 },
  heading: { marginBottom: 10 },
  section: { marginTop: 20 },
  link: { position: 'absolute', top: 0, right: 0, paddingHorizontal: 20, paddingVertical: 30 },
});
