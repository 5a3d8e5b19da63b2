import type { ContractSituation } from './contractSituation';
import { getContractHeadline, getContractNotice } from './getContractHeadline';

const sent: ContractSituation = {
  isClient: true,
  status: 'proposed_by_applicant',
  isRejected: false,
  isWithdrawn: false,
  isPostClosed: false,
  hasOtherLeft: false,
  hasFixedPlaces: true,
  isScouting: false,
  isUpdated: false,
  isHot: false,
  lastStep: null,
};
const accepted = { status: 'accepted_by_both' } as const;
const offered = { status: 'offered_by_client' } as const;

test.each<{
  situation: Partial<ContractSituation>;
  client: string | undefined;
  applicant: string | undefined;
}>([
  { situation: {}, client: 'Proposal Received', applicant: 'Proposal Sent' },
  { situation: { isScouting: true }, client: 'Application Received', applicant: 'Application Sent' },
  { situation: { isUpdated: true }, client: 'Proposal Updated', applicant: 'Proposal Updated' },
  { situation: { isPostClosed: true }, client: 'Post Closed', applicant: 'Post Closed' },
  { situation: offered, client: 'Offer Sent', applicant: 'Counter Offer Received' },
  { situation: { ...offered, isHot: true }, client: 'Offer Sent', applicant: 'Offer Received' },
  { situation: { ...accepted, isPostClosed: true }, client: 'Offer Accepted', applicant: 'Offer Accepted' },
  {
    situation: { status: 'withdrawn_by_applicant', isPostClosed: true },
    client: 'Proposal Withdrawn',
    applicant: 'Proposal Withdrawn',
  },
  {
    situation: { ...accepted, isRejected: true, isScouting: true },
    client: 'Application Rejected',
    applicant: 'Application Rejected',
  },
  { situation: { status: 'draft' }, client: undefined, applicant: undefined },
])('$situation: client "$client", applicant "$applicant"', ({ situation, client, applicant }) => {
  const getTitle = (isClient: boolean) => getContractHeadline({ ...sent, ...situation, isClient })?.title;
  expect([getTitle(true), getTitle(false)]).toEqual([client, applicant]);
});

test('who filled the last place hears that the others know', () => {
  const filled = { ...sent, ...accepted, isPostClosed: true };
  expect(getContractHeadline(filled)?.text).toContain('notified other applicants');
  expect(getContractHeadline({ ...filled, hasFixedPlaces: false })?.text).toContain('next steps');
});

test.each<{ situation: Partial<ContractSituation>; client: string; applicant: string }>([
  {
    situation: { status: 'withdrawn_by_applicant', isWithdrawn: true },
    client: 'The applicant withdrew their proposal.',
    applicant: 'You have withdrawn your proposal.',
  },
  {
    situation: { isPostClosed: true },
    client: 'This job post is closed.',
    applicant: 'The client either filled this job or decided to not move forward with the project.',
  },
  {
    situation: { ...accepted, isPostClosed: true, hasFixedPlaces: false },
    client: 'Offer Accepted. Reach out to coordinate next steps.',
    applicant: 'Offer Accepted. Reach out to coordinate next steps.',
  },
  {
    situation: { ...offered, isPostClosed: true, hasOtherLeft: true },
    client: 'This job post is closed.',
    applicant: 'Client is no longer on Pelgra.',
  },
])('a notice of $situation says each thing once', ({ situation, client, applicant }) => {
  const getNotice = (isClient: boolean) => getContractNotice({ ...sent, ...situation, isClient });
  expect([getNotice(true), getNotice(false)]).toEqual([client, applicant]);
});
