/** What an applicant sends: agencies that scout get an application, everybody else a proposal. */
export function getContractNoun({
  isScouting,
}: {
  readonly isScouting: boolean;
}): 'application' | 'proposal' {
  return isScouting ? 'application' : 'proposal';
}
