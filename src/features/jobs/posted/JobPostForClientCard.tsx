import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { getJobContractRoute } from '@/domain/jobs/getJobContractRoute';
import type { JobPost } from '@/domain/jobs/jobPost';
import { JobPostTitleText } from '@/domain/jobs/JobPostTitleText';
import { getCleanProfileName } from '@/domain/profile/profileNames';
import { getJobContractListRoute } from '@/navigation/routeHelpers';
import { InertView } from '@/platform/InertView';
import { BlueDot } from '@/ui/controls/BlueDot';
import { IconButton } from '@/ui/controls/IconButton';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { TrashOutlineIcon } from '@/ui/icons/TrashOutlineIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getJobPostEditRoute } from '../client/getJobPostEditRoute';
import { JobPostClientTipsButton } from '../client/JobPostClientTipsButton';
import { shouldShowJobPostDistributionBanner } from '../status/jobPostBanners';
import { JobPostDistributionBanner, JobPostStatusBanner } from '../status/JobPostBanners';

interface JobPostForClientCardProps {
  readonly post: JobPost;
  /** Applications, and those of them with something that the client has not seen. */
  readonly totalCount: number;
  readonly unseenCount: number;
  /** A post opens beside the list of its applications. */
  readonly linkToDetail: boolean;
  readonly onDeleteDraft: (post: JobPost) => void;
}

/** A post as its client sees it: how it stands, and who wants the job. */
export const JobPostForClientCard = memo(function JobPostForClientCard(props: JobPostForClientCardProps) {
  const { post, totalCount, unseenCount, linkToDetail, onDeleteDraft } = props;
  const { colors } = useTheme();
  const isUnseen = unseenCount > 0;
  const isDraft = post.status === 'draft';
  const route = getRoute(post, linkToDetail);
  const weight = isUnseen ? 500 : 400;

  return (
    <View
      style={[
        styles.card,
        {
          backgroundColor: isUnseen ? colors.unseenContentBg : colors.panel0,
          borderColor: isUnseen ? colors.unseenContentBorder : colors.darkDivider,
        },
      ]}
    >
      <Banner bg={isUnseen ? colors.unseenContentBg2 : colors.panel2} post={post} route={route} />
      <Link {...route} style={styles.post}>
        <JobPostTitleText lineHeight={1.2} numberOfLines={1} post={post} primaryWeight={500} size={15} />
        <Text numberOfLines={1} size={13} weight={weight}>
          {getCleanProfileName(post.posterProfile)}
        </Text>
        {isDraft ? (
          <InertView inert style={styles.finish}>
            <SimpleButton height={32} style="outline" textSize={14}>
              {t('finishYourPost')}
            </SimpleButton>
          </InertView>
        ) : (
          <Applications isUnseen={isUnseen} post={post} totalCount={totalCount} />
        )}
      </Link>
      <View style={styles.corner}>
        {isDraft ? (
          <IconButton
            box={32}
            color={colors.semiMuted}
            icon={TrashOutlineIcon}
            label={t('confirmDeleteDraft')}
            onPress={() => onDeleteDraft(post)}
            size={18}
          />
        ) : totalCount === 0 ? (
          <JobPostClientTipsButton jobPost={post} />
        ) : null}
      </View>
    </View>
  );
});

function getRoute(post: JobPost, linkToDetail: boolean) {
  if (post.status === 'draft') return getJobPostEditRoute(post);
  const jobPostSlug = post.slug;
  return linkToDetail
    ? getJobContractRoute({ jobPostSlug, contractId: null })
    : getJobContractListRoute({ jobPostSlug });
}

interface BannerProps {
  readonly post: JobPost;
  readonly bg: string;
  readonly route: ReturnType<typeof getRoute>;
}

function Banner({ post, bg, route }: BannerProps) {
  const { status, moderationStatus } = post;
  const isOver = status === 'filled' || (status === 'canceled' && moderationStatus !== 'rejected');
  const isShown = useAsTimePasses(() =>
    shouldShowJobPostDistributionBanner({ jobPost: post, isClient: true }),
  );
  const row = (banner: ReactNode) => <View style={[styles.banner, { backgroundColor: bg }]}>{banner}</View>;

  if (status === 'draft' || isOver)
    return <Link {...route}>{row(<JobPostStatusBanner jobPost={post} />)}</Link>;
  if (!isShown) return null;
  return row(<JobPostDistributionBanner jobPost={post} />);
}

interface ApplicationsProps {
  readonly post: JobPost;
  readonly totalCount: number;
  readonly isUnseen: boolean;
}

function Applications({ post, totalCount, isUnseen }: ApplicationsProps) {
  const { colors } = useTheme();
  const { dateLastApplicantActivity: lastDate } = post;
  const age = useAsTimePasses(() => (lastDate ? ` · ${timeAgo({ date: lastDate, suffix: '' })}` : ''));
  return (
    <View
      style={[styles.applications, { borderColor: isUnseen ? colors.unseenContentBorder : colors.divider }]}
    >
      {totalCount === 0 ? (
        <Text color={colors.muted}>{t('noApplicationsYet')}</Text>
      ) : (
        <>
          <Text numberOfLines={1} size={14} style={styles.count} weight={isUnseen ? 600 : 400}>
            {t('receivedApplicationCount', { count: totalCount })}
            <Text color={colors.muted} size={14} weight={400}>
              {age}
            </Text>
          </Text>
          {isUnseen ? <BlueDot /> : <ChevronRightIcon color={colors.muted} size={14} />}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
  banner: { minHeight: 42, justifyContent: 'center', paddingHorizontal: 15 },
  post: { gap: 4, padding: 15 },
  finish: { paddingTop: 10, paddingRight: 40 },
  applications: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 36,
    marginTop: 8,
    paddingTop: 10,
    borderTopWidth: 1,
  },
  count: { flex: 1 },
  corner: { position: 'absolute', right: 15, bottom: 15 },
});
