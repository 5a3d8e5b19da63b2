import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { FeedRow, Work } from '@/domain/works/work';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminSidebarMetadata, toDate } from '../kit/AdminSidebarMetadata';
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
    <ContentModal accessibilityLabel={t('feedInfoTitle')} closeOnNav onClose={onClose} topSnapPoint="85%">
      <View style={styles.body}>
        <Heading>{t('feedInfoTitle')}</Heading>
        {fields ? (
          <AdminSidebarMetadata fields={fields} labelAlign="right" labelStyle={{ width: 150 }} />
        ) : (
          <Text color={colors.muted} size={16} weight={500}>
            {t('noFeedInfo')}
          </Text>
        )}
        <View style={styles.section}>
          <Heading>{t('contentCategories')}</Heading>
          <View style={{ minHeight: 29 }}>
            <AdminWorkContentCategoryDisplay workSlug={work.slug} />
          </View>
        </View>
        <View style={styles.section}>
          <Heading>{t('metadata')}</Heading>
          <AdminWorkMetadataDisplay metadataCtx={metadataCtx} onRefresh={onRefreshWork} work={work} />
        </View>
        {metadataCtx.workMetadata ? (
          <View style={styles.section}>
            <WorkMetadataDisplay workMetadata={metadataCtx.workMetadata} />
          </View>
        ) : null}
        <Link {...getAdminRoute(`/works/${work.slug}`)} style={styles.link}>
          <Text color={colors.semiMuted} textDecoration="underline">
            {t('viewAdminDetail')}
          </Text>
        </Link>
      </View>
    </ContentModal>
  );
}

function getFeedFields(work: Pick<Work, 'dateCreated' | 'dateMadePublic'>, row: FeedRow) {
  const { postCount, postSumScore } = row;
  return [
    { label: t('score'), value: toTwoDecimals(row.score) },
    { label: t('scoreBoost'), value: toTwoDecimals(row.scoreBoost) },
    { label: t('freshBoost'), value: toTwoDecimals(row.freshBoost) },
    { label: t('showDate'), value: new Date(row.showDate) },
    { label: t('postDate'), value: toDate(work.dateMadePublic) },
    { label: t('uploadDate'), value: new Date(work.dateCreated) },
    { label: t('editorialCount'), value: row.editorialCount || null },
    { label: t('editorialId'), value: row.editorialId ?? null },
    { label: t('postBatchCount'), value: postCount || null },
    { label: t('postBatchSumScore'), value: toTwoDecimals(postSumScore || null) },
    {
      label: t('postBatchAvgScore'),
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
