import { type Ref, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import type { Submission } from '@/domain/submissions/submission';
import { ChatList, type ChatListHandle } from '@/features/messaging/chat/ChatList';
import { useReportContentModal } from '@/features/safety/report/useReportContentModal';
import { useTheme } from '@/ui/theme/themes';

import { ItemActionModal } from './ItemActionModal';
import { SubmissionActivityChatListItem } from './SubmissionActivityChatListItem';
import type { SubmissionActivityItem, SubmissionChatItem } from './submissionChatItem';
import type { SubmissionActivityFetcher } from './useSubmissionActivityFetcher';

interface SubmissionActivityListProps {
  readonly ref: Ref<ChatListHandle>;
  readonly items: readonly SubmissionChatItem[] | null;
  readonly profile: Profile;
  readonly submission: Submission;
  readonly detailShowing: boolean;
  readonly fetcher: SubmissionActivityFetcher;
  readonly onRetrySend: (item: SubmissionActivityItem) => void;
}

/** The messages of a submission's chat, and what can be done with each. */
export function SubmissionActivityList({ ref, ...props }: SubmissionActivityListProps) {
  const { items, profile, submission, detailShowing, fetcher, onRetrySend } = props;
  const { activityRequest, fetchOlderActivity, onRefreshActivity } = fetcher;
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const isViewerAdmin = isStaffAdmin(useSession());
  const [menuItem, setMenuItem] = useState<SubmissionActivityItem | null>(null);
  /** It outlives the menu, which closes before the report opens. */
  const [reportItem, setReportItem] = useState<SubmissionActivityItem | null>(null);
  const [reportModal, toggleReport] = useReportContentModal({
    content: reportItem && { type: 'submissionMessage', context: { submission, message: reportItem } },
    onClose: () => setReportItem(null),
  });

  const showMenu = (item: SubmissionActivityItem) => {
    setMenuItem(item);
    setReportItem(item);
  };

  return (
    <>
      <ChatList
        error={activityRequest.error}
        getKey={({ id }) => String(id)}
        isErrorOfOlder={fetcher.isErrorOfOlder}
        items={items}
        loading={activityRequest.loading}
        noItemsText={t('noActivityYet')}
        onFetchMore={fetchOlderActivity}
        onRefresh={onRefreshActivity}
        onRetry={fetchOlderActivity}
        ref={ref}
        renderItem={(item, index) => (
          <SubmissionActivityChatListItem
            colors={colors}
            isViewerAdmin={isViewerAdmin}
            item={item}
            maxWidth={width < 1300 ? 300 : 450}
            nextItem={items?.[index - 1] ?? null}
            onRetrySend={onRetrySend}
            onShowMenu={showMenu}
            profile={profile}
            submissionDetailShowing={detailShowing}
          />
        )}
      />
      {menuItem ? (
        <ItemActionModal item={menuItem} onClose={() => setMenuItem(null)} onReport={toggleReport} />
      ) : null}
      {reportModal}
    </>
  );
}
