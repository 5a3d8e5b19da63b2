import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { SimpleButton } from '@/ui/controls/SimpleButton';

import { JobPostStartContractProfileSelector } from './JobPostStartContractProfileSelector';
import { useStartJobContract } from './useStartJobContract';

interface JobPostStartContractButtonProps {
  readonly jobPost: JobPost;
  readonly onRefresh: () => unknown;
}

/** Applies for a job, or leads back to the member's application. */
export function JobPostStartContractButton({ jobPost, onRefresh }: JobPostStartContractButtonProps) {
  const session = useSession();
  const { begun, start, isBusy, isChoosing, cancel } = useStartJobContract(jobPost, onRefresh);
  return (
    <>
      <SimpleButton
        disabled={isBusy}
        loading={isBusy}
        onPress={() => void start()}
        style="primary"
        textWeight={600}
      >
        {t(begun ? 'viewProposal' : 'apply')}
      </SimpleButton>
      {isChoosing && isLoggedIn(session) ? (
        <JobPostStartContractProfileSelector
          onClose={cancel}
          onSelect={(profile) => void start(profile)}
          viewerSession={session}
        />
      ) : null}
    </>
  );
}
