import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { canEditWork } from '@/domain/profile/permissions';
import type { Work } from '@/domain/works/work';
import { WorkSensitiveContentMarker } from '@/features/safety/sensitive-content/WorkSensitiveContentMarker';
import { useNavDimensions } from '@/navigation/navDimensions';
import type { ScrollHandle } from '@/ui/scrolling/ScrollContext';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { useTheme } from '@/ui/theme/themes';

import { WorkDetailItemMoreLink } from '../item/WorkDetailItemMoreLink';
import { SidebarCredits } from './SidebarCredits';
import { useSidebarComments } from './useSidebarComments';
import { WorkDetailConfidentialSection } from './WorkDetailConfidentialSection';
import { WorkDetailContentCategories } from './WorkDetailContentCategories';
import { getWorkDetailSidebarWidth, shouldShowWorkDetailSidebar } from './workDetailSidebarWidth';

export { getWorkDetailSidebarWidth, shouldShowWorkDetailSidebar };

interface WorkDetailSidebarProps {
  readonly containerWidth: number;
  readonly containerHeight: number;
  /** The one in focus. */
  readonly work: Work;
  /** Loads a work again. */
  readonly onRefresh: (slug: string) => unknown;
}

/** What a narrow window shows in sheets: who made the work, its genres and its comments. */
export function WorkDetailSidebar(props: WorkDetailSidebarProps) {
  const { containerWidth, containerHeight, work, onRefresh } = props;
  const session = useSession();
  const { colors } = useTheme();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const scrollRef = useRef<ScrollHandle>(null);
  const { comments, commentBar } = useSidebarComments({ work, scrollRef });
  const refresh = () => void onRefresh(work.slug);

  return (
    <View
      style={[
        styles.sidebar,
        { width: getWorkDetailSidebarWidth(containerWidth), borderColor: colors.divider },
      ]}
    >
      <ScrollViewWithContext id="work-detail-sidebar-scrollview" ref={scrollRef} style={styles.content}>
        <View style={{ height: insets.top + topNavHeight + subnavHeight - 20 }} />
        {work.blockStatus ? null : (
          <>
            <SidebarCredits onRefresh={onRefresh} work={work} />
            <WorkDetailContentCategories work={work} />
            <View style={styles.moreLink}>
              <WorkDetailItemMoreLink
                borderColor={colors.darkDivider}
                height={40}
                iconSize={14}
                label={t('moreLikeThis')}
                showArrow
                source="workSidebar"
                textSize={14}
                work={work}
              />
            </View>
            {work.hasSensitiveContent && canEditWork(session, work) ? (
              <WorkSensitiveContentMarker onRefreshWork={refresh} style={styles.marker} work={work} />
            ) : null}
            <WorkDetailConfidentialSection onRefresh={refresh} work={work} />
            <View style={styles.gap} />
            {comments}
          </>
        )}
        <View style={styles.end} />
      </ScrollViewWithContext>
      {commentBar}
      {commentBar ? <View style={{ height: containerHeight > 900 ? 60 : 20 }} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  sidebar: { borderLeftWidth: 1 },
  content: { flex: 1 },
  moreLink: { alignItems: 'flex-start', paddingHorizontal: 15, paddingVertical: 10 },
  marker: { marginHorizontal: 15, marginTop: 10 },
  gap: { height: 10 },
  end: { height: 160 },
});
