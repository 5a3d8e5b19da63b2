import { StyleSheet, View } from 'react-native';

import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { JobContractContext, useJobContractContext } from '@/features/job-contracts/JobContractContext';
import { useJobContractDetailState } from '@/features/job-contracts/state/useJobContractDetailState';
import { useMarkJobContractViewed } from '@/features/job-contracts/state/useMarkJobContractViewed';
import { JobContractStatusInfo } from '@/features/job-contracts/status/JobContractStatusInfo';
import type { ChangeLogEntryProps } from '@/features/jobs/history/changeLogEntry';
import { DarkTheme } from '@/ui/theme/themes';

interface ChatJobStatusItemWithContextProps {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  readonly activity: readonly ChangeLogEntryProps[];
  readonly onViewProposal: () => void;
  readonly onRefresh: () => void;
}

/** Where the job stands, away from the contract's own screen. */
export function ChatJobStatusItemWithContext(props: ChatJobStatusItemWithContextProps) {
  const { jobPost, contract, activity, onViewProposal, onRefresh } = props;
  const { modalContent, ...state } = useJobContractDetailState({ jobPost, contract, onRefresh });
  useMarkJobContractViewed(jobPost, contract);
  return (
    <JobContractContext value={{ ...state, jobPost, contract, activity, onViewProposal }}>
      <ChatJobStatusItem />
      <DarkTheme>{modalContent}</DarkTheme>
    </JobContractContext>
  );
}

/** Where the job stands, with what the member can do about it. */
export function ChatJobStatusItem() {
  const context = useJobContractContext();
  if (!context) return null;
  const { activity, onRespond, onViewProposal, ...contract } = context;
  return (
    <DarkTheme>
      <View style={styles.place}>
        <View style={styles.box}>
          <JobContractStatusInfo
            {...contract}
            combinedChangeLogEntries={activity}
            hasUnseenConversation={false}
            onPressFallback={onViewProposal}
            onRespond={() => onRespond({ showChat: false })}
            showNote={false}
            showRespondCta
          />
        </View>
      </View>
    </DarkTheme>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingTop: 20 },
  box: { width: '100%', maxWidth: 400, transform: [{ scale: 0.85 }] },
});
