import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Session } from '@/core/session/session';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobClient } from '@/domain/jobs/jobPostRules';
import { VirtualListBlocks } from '@/ui/scrolling/VirtualListBlocks';
import { useTheme } from '@/ui/theme/themes';

import { JobPostListItem } from './JobPostListItem';

const WIDE_WINDOW = 1700;

interface JobPostListProps {
  readonly id: string;
  readonly posts: readonly JobPost[] | null;
  /** Loads the next page. */
  readonly fetchMore?: () => void;
  readonly viewerSession: Session;
  /** In place of the usual card. */
  readonly cardComponent?: ComponentType<{ readonly post: JobPost; readonly isClient: boolean }>;
  readonly renderHeaderContent?: (post: JobPost) => ReactNode;
  readonly cols?: number;
}

/** Any number of job posts, drawn as they come near the screen. */
export function JobPostList(props: JobPostListProps) {
  const { id, posts, fetchMore, viewerSession, cardComponent: Card, renderHeaderContent } = props;
  const { isMobile } = useTheme();
  const { width } = useWindowDimensions();
  if (!posts?.length) return null;

  const cols = props.cols ?? getColumnCount(width, isMobile === true);
  const marginBottom = isMobile ? 20 : 30;
  return (
    <VirtualListBlocks
      cols={cols}
      id={id}
      itemHeightApprox={isMobile ? 280 : 270}
      items={posts}
      onEndReached={fetchMore}
      rows={1}
    >
      {({ items }) => (
        <View style={[styles.row, { marginBottom }]}>
          {items.map((post) => {
            const isClient = isJobClient(post, viewerSession);
            return (
              <View key={post.slug} style={styles.cell}>
                {Card ? (
                  <Card isClient={isClient} post={post} />
                ) : (
                  <JobPostListItem
                    isClient={isClient}
                    post={post}
                    renderHeaderContent={renderHeaderContent}
                  />
                )}
              </View>
            );
          })}
          {Array.from({ length: cols - items.length }, (_, index) => (
            <View key={index} style={styles.cell} />
          ))}
        </View>
      )}
    </VirtualListBlocks>
  );
}

function getColumnCount(windowWidth: number, isMobile: boolean): number {
  if (isMobile) return 1;
  return windowWidth > WIDE_WINDOW ? 3 : 2;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 30 },
  cell: { flex: 1, minWidth: 0 },
});
