import type { PricingOption } from '@/domain/calls/pricingOption';
import type { Submission } from '@/domain/submissions/submission';

import { ana } from './members';
import { createCall } from './orgs';
import { PretendApi } from './PretendApi';

/** A free way to submit; others cost what `price` says. */
export function createPricingOption({ id = 1, ...option }: Partial<PricingOption> = {}): PricingOption {
  return {
    id,
    title: `Option ${id}`,
    description: '',
    price: '0.00',
    proPrice: null,
    createdById: 70,
    dateCreated: 1000,
    dateDeleted: null,
    estimatedPageCount: null,
    decisionTimeframeHours: 72,
    pricingOptionTypeStr: 'standard',
    refundPolicyStr: 'not_refundable',
    isCustomImageNum: false,
    minImages: 1,
    maxImages: 10,
    payForPlacement: false,
    minProfileLevel: null,
    ownerId: 70,
    refundPolicyConfirmed: true,
    features: [],
    ...option,
  };
}

/** What Ana has just begun to send to Vela. */
export function createSubmission({ id = 77, ...submission }: Partial<Submission> = {}): Submission {
  return {
    id,
    status: 'unfinished',
    statusDate: 1000,
    dateCreated: 1000,
    dateSubmitted: null,
    dateLastActivity: 1000,
    lastSeen: null,
    title: null,
    description: null,
    submitter: ana,
    category: createCall({ pricingOptions: [createPricingOption()] }),
    pricingOption: null,
    isProOption: false,
    paid: false,
    amountPaid: '0.00',
    optOutUpsells: false,
    locked: false,
    archivedDate: null,
    decisionDueDate: null,
    expectedPublicationDate: null,
    exclusivityReleaseDate: null,
    workEntries: [],
    attachments: [],
    tearSheets: [],
    ...submission,
  };
}

/** Serves a submission to its editor, with what was written there last. */
export function serveSubmission(submission: Submission, apiClient = new PretendApi()) {
  const path = `/v2/submissions/${submission.id}`;
  const save = `POST ${path}/update-info`;
  return apiClient.on(save, {}).on(`GET ${path}/detail`, () => ({
    submission: [{ ...submission, ...(apiClient.received(save).at(-1) as Partial<Submission>) }],
  }));
}
