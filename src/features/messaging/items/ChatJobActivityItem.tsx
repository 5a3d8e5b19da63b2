import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import type { Profile } from '@/domain/profile/profile';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { ChangeLogListItem } from '@/features/jobs/history/ChangeLogListItem';
import { useTheme } from '@/ui/theme/themes';

import { ChatBubbleText } from '../chat/ChatBubbleText';
import { ChatListItem } from '../chat/ChatListItem';
import type { ChatJobActivity } from '../conversation/chatItems';
import { ChatJobActivityInitialProposalContent } from './ChatJobActivityInitialProposalContent';

interface ChatJobActivityItemProps {
  /** In whose name the member talks. */
  readonly profile: Profile;
  readonly jobPost: JobPost | null;
  readonly contract: JobContract | null;
  readonly activity: ChatJobActivity;
  readonly maxWidth: number;
  readonly onPress: () => void;
}

const FIRST_PROPOSALS = ['Sent initial proposal', 'Sent initial application'];

/** What happened to the job that the two talk about. */
export const ChatJobActivityItem = memo(function ChatJobActivityItem(props: ChatJobActivityItemProps) {
  const { profile, jobPost, contract, activity, maxWidth, onPress } = props;
  const { colors } = useTheme();
  const isService = isPelgraOrgProfile(activity.forProfile);
  const isSelf = activity.forProfile.id === profile.id;
  const align = isService ? 'center' : isSelf ? 'right' : 'left';
  const isFirst = FIRST_PROPOSALS.includes(activity.summaryText);

  return (
    <ChatListItem align={align} colors={colors} onSelect={onPress} showTimestamp timestamp={activity.date}>
      {isFirst && jobPost && contract ? (
        <ChatJobActivityInitialProposalContent
          activity={activity}
          contract={contract}
          isSelf={isSelf}
          jobPost={jobPost}
          maxWidth={maxWidth}
        />
      ) : (
        <>
          {activity.note ? (
            <ChatBubbleText
              align={align}
              allowEmbeds
              colors={colors}
              isSelf={isSelf}
              maxWidth={maxWidth}
              message={activity.note}
            />
          ) : null}
          <View
            style={[
              styles.box,
              { borderColor: colors.divider },
              isService ? styles.serviceBox : isSelf ? styles.ownBox : styles.othersBox,
              activity.note && !isService && (isSelf ? styles.ownBoxBelow : styles.othersBoxBelow),
            ]}
          >
            <ChangeLogListItem
              {...activity}
              isNew={false}
              isViewerAdmin={false}
              note={null}
              showProfile={isService}
              showTimestamp={false}
              textColor={colors.semiMuted}
            />
          </View>
        </>
      )}
    </ChatListItem>
  );
});

const styles = StyleSheet.create({
  box: { marginTop: 2, paddingVertical: 10, paddingHorizontal: 15, borderWidth: 1, borderRadius: 10 },
  serviceBox: { paddingVertical: 3, paddingHorizontal: 10 },
  ownBox: { borderBottomRightRadius: 2 },
  othersBox: { borderBottomLeftRadius: 2 },
  ownBoxBelow: { borderTopRightRadius: 2 },
  othersBoxBelow: { borderTopLeftRadius: 2 },
});
