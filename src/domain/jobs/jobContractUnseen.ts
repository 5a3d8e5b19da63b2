import type { JobContract } from './jobContract';

type Dates = Pick<
  JobContract,
  | 'dateCreated'
  | 'dateClientLastViewed'
  | 'dateClientLastActivity'
  | 'dateClientLastMessaged'
  | 'dateApplicantLastViewed'
  | 'dateApplicantLastActivity'
  | 'dateApplicantLastMessaged'
>;

export function isJobContractUnseenByClient(contract: Dates): boolean {
  const { dateCreated, dateApplicantLastActivity, dateClientLastViewed } = contract;
  return isUnseen(dateApplicantLastActivity ?? dateCreated, dateClientLastViewed);
}

export function isJobContractUnseenByApplicant(contract: Dates): boolean {
  const { dateCreated, dateClientLastActivity, dateApplicantLastViewed } = contract;
  return isUnseen(dateClientLastActivity ?? dateCreated, dateApplicantLastViewed);
}

export function jobContractMessagesUnseenByClient(contract: Dates): boolean {
  return isUnseen(contract.dateApplicantLastMessaged, contract.dateClientLastViewed);
}

export function jobContractMessagesUnseenByApplicant(contract: Dates): boolean {
  return isUnseen(contract.dateClientLastMessaged, contract.dateApplicantLastViewed);
}

function isUnseen(happened: number | null, viewed: number | null): boolean {
  return happened !== null && (viewed === null || viewed < happened);
}
