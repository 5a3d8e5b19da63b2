import type { JobContractContextValue } from '../JobContractContext';

/** What each side's view of an application is given. */
export interface ProposalProps {
  readonly state: JobContractContextValue;
  readonly hasUnseenConversation: boolean;
  /** `false` while another tab is in front. */
  readonly isVisible: boolean;
  readonly onChat: () => void;
  readonly onRefresh: () => void;
}
