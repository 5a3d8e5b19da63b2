import type { TextKey } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import type { Profile } from '@/features/profile/profile';
import type { Comment } from '@/features/work/comment';
import type { Work } from '@/features/work/work';

/** What a member can report, with the records that belong to it. */
export type ReportContent =
  | { readonly type: 'work'; readonly context: Work }
  | { readonly type: 'profile'; readonly context: Profile }
  | { readonly type: 'comment'; readonly context: { readonly comment: Comment; readonly work: Work } }
  | { readonly type: 'callForWork'; readonly context: SubmissionCategory };

export type ReportContentType = ReportContent['type'];

export interface ReportReason {
  readonly label: TextKey;
  /** What the service gets. */
  readonly value: string;
}

interface ReportTexts {
  readonly title: TextKey;
  readonly question: TextKey;
  /** Tells the member that the report is on its way. */
  readonly thanks: TextKey;
}

export const REPORT_TEXTS: Readonly<Record<ReportContentType, ReportTexts>> = {
  work: { title: 'reportPhoto', question: 'whyAreYouReportingThisPhoto', thanks: 'photoReported' },
  profile: { title: 'reportPerson', question: 'whyAreYouReportingThisProfile', thanks: 'profileReported' },
  comment: { title: 'reportComment', question: 'whyAreYouReportingThisComment', thanks: 'commentReported' },
  callForWork: {
    title: 'reportCallForWork',
    question: 'whyAreYouReportingThisCallForWork',
    thanks: 'callForWorkReported',
  },
};

const OTHER: ReportReason = { label: 'otherDescribeBelow', value: 'Other (describe below)' };

const PROFILE_REASONS: readonly ReportReason[] = [
  { label: 'profileViolatingCopyright', value: 'They are violating my copyright' },
  { label: 'profileIsPornographic', value: 'Their work is pornographic or vulgar' },
  { label: 'profileIsTryingToScam', value: 'They are trying to scam someone' },
  { label: 'profileIsHarassing', value: 'They are harassing someone' },
  { label: 'profileIsFake', value: 'They are not who they claim to be' },
  OTHER,
];

const COMMENT_REASONS: readonly ReportReason[] = [
  { label: 'commentIsSpam', value: 'This comment is spam' },
  { label: 'commentIsVulgar', value: 'This comment is vulgar' },
  { label: 'commentContainsHarassingLanguage', value: 'This comment contains harassing language' },
  { label: 'commentContainsHateSpeech', value: 'This comment contains hate speech' },
  OTHER,
];

const CALL_REASONS: readonly ReportReason[] = [
  { label: 'callForWorkIsVulgar', value: 'This call for work is vulgar' },
  {
    label: 'callForWorkContainsHarassingLanguage',
    value: 'This call for work contains harassing language',
  },
  { label: 'callForWorkContainsHateSpeech', value: 'This call for work contains hate speech' },
  { label: 'callForWorkViolatingCopyright', value: 'This call for work is violating my copyright' },
  { label: 'callForWorkIsAScam', value: 'This call for work is a scam' },
  OTHER,
];

const getWorkReasons = ({ hasSensitiveContent }: Work): readonly ReportReason[] => [
  {
    label: hasSensitiveContent ? 'workSensitiveContentMarked' : 'workSensitiveContentNotMarked',
    value: 'sensitive_content_incorrect',
  },
  { label: 'workIsPornography', value: 'pornography' },
  { label: 'workIsSpam', value: 'spam' },
  { label: 'workTakeItDown', value: 'take_it_down' },
  { label: 'workViolentOrOffensive', value: 'violent_offensive' },
  { label: 'workInfringesCopyright', value: 'infringe' },
  { label: 'other', value: 'other' },
];

export function getReportReasons(content: ReportContent): readonly ReportReason[] {
  switch (content.type) {
    case 'work':
      return getWorkReasons(content.context);
    case 'profile':
      return PROFILE_REASONS;
    case 'comment':
      return COMMENT_REASONS;
    case 'callForWork':
      return CALL_REASONS;
  }
}
