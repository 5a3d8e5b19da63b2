import { memo } from 'react';

import type { Profile } from '@/domain/profile/profile';
import { SubmissionSafetyNoticeChatItem } from '@/features/messaging/safety/SubmissionSafetyNoticeChatItem';
import type { ThemeColors } from '@/ui/theme/palette';

import { SubmissionRecommendedActions } from '../decision/SubmissionRecommendedActions';
import { SubmissionRejectionInfo } from '../decision/SubmissionRejectionInfo';
import { SubmissionUpsellOptedOutInfo } from '../decision/SubmissionUpsellOptedOutInfo';
import {
  getActivityItemRepName,
  isActivityChatListItemSentBySelf,
  showsTimestamp,
} from './activityItemRules';
import { SubmissionCardMessage } from './SubmissionCardMessage';
import type { DynamicActivityItem, SubmissionActivityItem, SubmissionChatItem } from './submissionChatItem';
import { SubmissionMessageFromOther } from './SubmissionMessageFromOther';
import { SubmissionMessageFromSelf } from './SubmissionMessageFromSelf';
import { SubmissionTearSheets } from './SubmissionTearSheets';
import { SubmissionTimelineMessage } from './SubmissionTimelineMessage';

interface SubmissionActivityChatListItemProps {
  /** In whose name the member reads and writes. */
  readonly profile: Profile;
  readonly isViewerAdmin: boolean;
  readonly item: SubmissionChatItem;
  /** The next newer one. */
  readonly nextItem: SubmissionChatItem | null;
  readonly maxWidth: number;
  readonly colors: ThemeColors;
  /** The details stand beside the chat. */
  readonly submissionDetailShowing: boolean;
  readonly onShowMenu: (item: SubmissionActivityItem) => void;
  readonly onRetrySend: (item: SubmissionActivityItem) => void;
}

/** One row of a submission's chat. */
export const SubmissionActivityChatListItem = memo(function SubmissionActivityChatListItem(
  props: SubmissionActivityChatListItemProps,
) {
  const { profile, isViewerAdmin, item, nextItem, maxWidth, colors, onShowMenu, onRetrySend } = props;
  if (item.type === 'dynamic') {
    return <DynamicItem colors={colors} item={item} withCard={!props.submissionDetailShowing} />;
  }

  const shared = { item, showTimestamp: showsTimestamp(item, nextItem), maxWidth, colors, onShowMenu };
  return isActivityChatListItemSentBySelf(item, profile) ? (
    <SubmissionMessageFromSelf
      {...shared}
      onRetrySend={onRetrySend}
      repName={getActivityItemRepName(item, profile)}
    />
  ) : (
    <SubmissionMessageFromOther {...shared} isViewerAdmin={isViewerAdmin} />
  );
});

interface DynamicItemProps {
  readonly item: DynamicActivityItem;
  readonly colors: ThemeColors;
  readonly withCard: boolean;
}

function DynamicItem({ item, colors, withCard }: DynamicItemProps) {
  switch (item.data.type) {
    case 'submissionCard':
      return withCard ? <SubmissionCardMessage colors={colors} item={item} /> : null;
    case 'timeline':
      return <SubmissionTimelineMessage colors={colors} item={item} />;
    case 'safetyNotice':
      return <SubmissionSafetyNoticeChatItem />;
    case 'upsell':
      return <SubmissionUpsellOptedOutInfo />;
    case 'rejectionInfo':
      return <SubmissionRejectionInfo />;
    case 'recommendedActions':
      return <SubmissionRecommendedActions />;
    case 'tearSheets':
      return <SubmissionTearSheets item={item} />;
  }
}
