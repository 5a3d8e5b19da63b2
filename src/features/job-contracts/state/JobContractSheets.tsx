import { t } from '@/core/texts/translations';
import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';

import { getJobContractBidOptions } from '../bid/getJobContractBidOptions';
import { JobContractBidEditorModal } from '../bid/JobContractBidEditorModal';
import { ContractStep } from '../sheets/ContractStep';
import { EditDescriptionModal } from '../sheets/EditDescriptionModal';
import { RespondModal } from '../sheets/RespondModal';
import { WithdrawModal } from '../sheets/WithdrawModal';
import { useCanClientOfferJobContract } from './useCanClientOfferJobContract';
import { useContractSteps } from './useContractSteps';

/** Which sheets are open; a later one lies above the others. */
export interface OpenSheets {
  readonly respond: { readonly showChat: boolean } | null;
  readonly withdraw: boolean;
  readonly bid: boolean;
  readonly edit: boolean;
}

interface JobContractSheetsProps {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  readonly isClient: boolean;
  readonly openSheets: OpenSheets;
  readonly onChange: (sheets: Partial<OpenSheets>) => void;
  readonly onChat?: (options: { readonly replaceHistory: boolean }) => void;
  readonly onRefresh: () => unknown;
}

/** The sheets in which a member acts on a contract. */
export function JobContractSheets(props: JobContractSheetsProps) {
  const { jobPost, contract, isClient, openSheets, onChange, onChat, onRefresh } = props;
  const canOffer = useCanClientOfferJobContract({ isClient, jobPost, contractId: contract.id });
  const { agree, withdraw, bid } = useContractSteps({ jobPost, contract, isClient, onRefresh });
  const sides = { jobPost, contract, isClient };
  const mayWithdraw = !isClient && isScoutingJobType(jobPost.jobType);

  return (
    <>
      {openSheets.respond ? (
        <ContractStep {...sides} type="respond">
          <RespondModal
            {...sides}
            canSubmit={canOffer}
            onCancel={() => onChange({ respond: null })}
            onChat={
              onChat &&
              ((options) => {
                onChat(options);
                onChange({ respond: null });
              })
            }
            onNegotiate={() => onChange({ bid: true })}
            onSubmit={async (note) => {
              if (await agree(note)) onChange({ respond: null });
            }}
            onWithdraw={mayWithdraw ? () => onChange({ withdraw: true }) : undefined}
            showChat={openSheets.respond.showChat}
          />
        </ContractStep>
      ) : null}
      {openSheets.withdraw ? (
        <ContractStep {...sides} type="withdraw">
          <WithdrawModal
            isClient={isClient}
            jobPost={jobPost}
            onCancel={() => onChange({ withdraw: false })}
            onSubmit={async (note) => {
              if (await withdraw(note)) onChange({ withdraw: false, respond: null });
            }}
          />
        </ContractStep>
      ) : null}
      {openSheets.bid ? (
        <ContractStep {...sides} type="bid">
          <BidSheet
            {...sides}
            onCancel={() => onChange({ bid: false })}
            onSubmit={async (option, note) => {
              if (await bid(option, note)) onChange({ bid: false, respond: null });
            }}
          />
        </ContractStep>
      ) : null}
      {openSheets.edit ? (
        <EditDescriptionModal
          contract={contract}
          jobPost={jobPost}
          onClose={() => {
            onChange({ edit: false });
            void onRefresh();
          }}
          onRefresh={onRefresh}
        />
      ) : null}
    </>
  );
}

type BidSheetProps = Pick<JobContractSheetsProps, 'jobPost' | 'contract' | 'isClient'> &
  Pick<Parameters<typeof JobContractBidEditorModal>[0], 'onSubmit' | 'onCancel'>;

function BidSheet({ jobPost, contract, isClient, onSubmit, onCancel }: BidSheetProps) {
  const [{ type }, options] = getJobContractBidOptions({ contract, jobPost, isClient });
  const isOwnTurn = contract.status === (isClient ? 'offered_by_client' : 'proposed_by_applicant');
  const ownTitle = isClient ? 'updateOffer' : 'changeBid';
  const hasOffer = contract.changeLogs.some(
    ({ updatedValues }) => updatedValues.status?.newValue === 'offered_by_client',
  );
  return (
    <JobContractBidEditorModal
      bidOpts={options}
      defaultBidType={type}
      hasOffer={!isClient && hasOffer}
      isClient={isClient}
      onCancel={onCancel}
      onSubmit={onSubmit}
      submitLabel={t(isClient ? 'offerJob' : 'sendProposal')}
      title={t(isOwnTurn ? ownTitle : 'negotiatePrice')}
    />
  );
}
