import type { ApiClient } from '@/core/api/ApiClient';
import { change } from '@/core/requests/changes';
import type { JobContract } from '@/domain/jobs/jobContract';
import { fetchJobContract, getJobContractThing } from '@/domain/jobs/jobContractApi';
import { getJobPaymentInfo } from '@/domain/jobs/jobPaymentInfo';

import { type ContractValues, saveContractValues } from '../saveContractValues';

interface Description extends Omit<ContractValues, 'payment'> {
  readonly note: string | null;
  /** Texts of earlier tries: one may have arrived, though the rest failed. */
  readonly triedMessages?: readonly string[];
}

/** Changes the text and files of an application that the member began to edit; what else happened to it stays. */
export function saveDescription(
  apiClient: ApiClient,
  begun: JobContract,
  { message, note, finishFiles, triedMessages = [] }: Description,
): Promise<void> {
  return change(getJobContractThing(begun.id), async () => {
    const latest = await fetchJobContract(apiClient, { contractId: begun.id });
    const isLeftAlone = message === begun.initialMessage && !triedMessages.includes(latest.initialMessage);
    await saveContractValues(apiClient, latest, {
      message: isLeftAlone ? latest.initialMessage : message,
      payment: getJobPaymentInfo(latest),
      finishFiles,
      // It may have come with a change of an earlier try.
      note: countNotes(latest, note) > countNotes(begun, note) ? null : note,
    });
  });
}

const countNotes = ({ changeLogs }: JobContract, wanted: string | null) =>
  changeLogs.filter(({ note }) => note === wanted).length;
