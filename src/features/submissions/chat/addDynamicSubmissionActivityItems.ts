import { getActivityItemText } from '@/domain/submissions/getActivityItemText';
import type { Submission, SubmissionActivity, SubmissionNotice } from '@/domain/submissions/submission';

import { mergeSubmissionActivityItems } from './mergeSubmissionActivityItems';
import type {
  DynamicActivityItem,
  DynamicItemType,
  SubmissionActivityItem,
  SubmissionChatItem,
} from './submissionChatItem';

/** Other ways to talk, where the service can protect nobody. */
const CONTACT_PATTERN =
  /whats ?app|messenger|email|signal|telegram|skype|discord|g ?chat|google chat|snapchat|instagram dm|\w@\w/i;
const PAYMENT_PATTERN = /paypal|\$/i;

const IDS: Readonly<Record<DynamicItemType, number>> = {
  submissionCard: 10_000_000_000,
  safetyNotice: 10_000_000_001,
  upsell: 10_000_000_002,
  timeline: 10_000_000_003,
  recommendedActions: 10_000_000_004,
  rejectionInfo: 10_000_000_005,
  tearSheets: 10_000_000_006,
};

/** The activity with what the app itself has to say about it, newest first. */
export function addDynamicSubmissionActivityItems(
  submission: Submission,
  items: readonly SubmissionActivityItem[],
): SubmissionChatItem[] {
  const dates = getDynamicItemDates(submission, items);
  const added = (Object.keys(IDS) as DynamicItemType[]).flatMap((type) => {
    const dateCreated = dates[type];
    return typeof dateCreated === 'number' ? [getDynamicItem(submission, type, dateCreated)] : [];
  });
  return mergeSubmissionActivityItems<SubmissionChatItem>({ prevData: items, nextData: added });
}

type DynamicItemDates = { readonly [Type in DynamicItemType]: number | null | undefined | false };

function getDynamicItemDates(
  submission: Submission,
  items: readonly SubmissionActivityItem[],
): DynamicItemDates {
  const { status, dateCreated, dateSubmitted, optOutUpsells, tearSheets } = submission;
  const findText = (pattern: RegExp) => items.find((item) => pattern.test(getActivityItemText(item) ?? ''));
  const after = (item: SubmissionActivity | undefined, milliseconds: number) =>
    item && item.dateCreated + milliseconds;

  const isDraft = status === 'unfinished' || (status === 'deleted' && dateSubmitted === null);
  const isOpen = status !== 'rejected' && status !== 'canceled';
  const received = items.find(isSubmissionReceivedActivityItem);
  const accepted = items.find((item) => isNotice(item, 'accepted'));
  const rejected = items.find((item) => isNotice(item, 'rejected'));
  const tearSheet = tearSheets.find(({ availableDate }) => availableDate <= Date.now());

  return {
    submissionCard: dateSubmitted !== null && dateCreated,
    safetyNotice: !isDraft && (after(findText(CONTACT_PATTERN), 1) ?? dateCreated - 2),
    upsell: !isDraft && optOutUpsells && after(findText(PAYMENT_PATTERN), 1),
    timeline: isOpen && after(received, 1),
    recommendedActions: isOpen && after(accepted ?? received, 2),
    rejectionInfo: after(rejected, 1),
    tearSheets: tearSheet && tearSheet.availableDate + 60_000,
  };
}

function isSubmissionReceivedActivityItem(item: SubmissionActivity): item is SubmissionNotice {
  return isNotice(item, 'received');
}

function isNotice(item: SubmissionActivity, notificationType: string): item is SubmissionNotice {
  return item.type === 'sent_notification' && item.data?.notificationType === notificationType;
}

const knownItems = new WeakMap<Submission, Map<string, DynamicActivityItem>>();

/** The same record as long as its place stays the same: a new message draws no other row again. */
function getDynamicItem(
  submission: Submission,
  type: DynamicItemType,
  dateCreated: number,
): DynamicActivityItem {
  const known = knownItems.get(submission) ?? new Map<string, DynamicActivityItem>();
  knownItems.set(submission, known);
  const key = `${type} ${dateCreated}`;
  const item = known.get(key) ?? {
    id: IDS[type],
    type: 'dynamic',
    dateCreated,
    profile: null,
    data: { type },
  };
  known.set(key, item);
  return item;
}
