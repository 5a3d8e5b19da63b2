import type { LoggedInSession } from '@/core/session/session';
import { ApprovedLevel, PendingLevel } from '@/core/vocabulary/enums';
import type { JobPost } from '@/domain/jobs/jobPost';
import { canPostScoutingJobType, isModelJobPost, isScoutingJobType } from '@/domain/jobs/jobPostRules';

import type { PostJobStep } from './postJobSteps';
import type { AskingStep, EditPostAnswer, PostJobStepViewProps } from './steps/stepProps';

/** What a step changes on the post. Genres and files that it doesn't ask for stay. */
export type JobPostAnswer = Partial<EditPostAnswer>;

/** Ways out of the wizard. */
export type PostJobExit =
  | 'jobBoard'
  | 'savedDrafts'
  | 'canceledEdit'
  | 'updatedPost'
  /** The board, with the new post on top. */
  | 'newPost';

export interface Move {
  /** Has to reach the service before the next step opens. */
  readonly save?: JobPostAnswer;
  readonly first?: 'refreshSession' | 'reviewPoster';
  readonly to: PostJobStep | PostJobExit;
  /** The member came from there: the way on is the way back. */
  readonly isReturn?: boolean;
}

/** Where the member stands when they answer. */
export interface Situation {
  /** As it was before the answer. */
  readonly post: JobPost | null;
  readonly account: LoggedInSession;
}

type Callbacks<TProps> = {
  readonly [Name in keyof TProps as Name extends `on${string}` ? Name : never]: TProps[Name] extends (
    ...answer: infer TAnswer
  ) => void
    ? (situation: Situation, ...answer: TAnswer) => Move
    : never;
};

/** The first answer makes the post: the wizard sees to that by itself. */
export type MovingStep = Exclude<AskingStep, 'selectSpecialty'>;

/** What every answer saves, and where it leads. */
export const postJobMoves: {
  readonly [Step in MovingStep]: Callbacks<PostJobStepViewProps[Step]>;
} = {
  seekingOrOffering: {
    onSeeking: () => ({ to: 'selectSpecialty' }),
    onOffering: () => ({ to: 'offeringServicesInfo' }),
  },
  offeringServicesInfo: { onContinue: () => ({ first: 'refreshSession', to: 'offeringServicesDone' }) },
  offeringServicesDone: { onContinue: () => ({ to: 'jobBoard' }) },

  jobType: {
    onSelectJobType: ({ account }, jobType) => ({
      save: { updates: { jobType } },
      to: afterJobType(account, jobType),
    }),
  },
  talentScoutingInfo: { onContinue: () => ({ to: 'jobType', isReturn: true }) },
  howMany: {
    onSelectHowMany: (_, choice) => ({
      save: { updates: { maxAcceptedContracts: choice === 'one' ? 1 : null } },
      to: 'experienceLevel',
    }),
  },
  experienceLevel: {
    onUpdate: (_, preferExperienceLevel) => ({
      save: { updates: { preferExperienceLevel } },
      to: 'location',
    }),
  },
  location: { onContinue: (_, updates) => ({ save: { updates }, to: 'payment' }) },

  payment: {
    onSelectPayment: ({ post }, isPaid) => ({
      save: { updates: { isPaid } },
      to: isScoutingJobType(post?.jobType) ? 'agencyFees' : isPaid ? 'paymentDisclaimer' : 'timeline',
    }),
  },
  paymentDisclaimer: { onContinue: () => ({ to: 'paymentAmount' }) },
  paymentAmount: {
    onContinue: (_, updates) => ({ save: { updates }, to: 'timeline' }),
  },
  agencyFees: {
    onContinue: (_, hasFees) =>
      hasFees
        ? { to: 'agencyFeesDescription' }
        : { save: { updates: { feeDescription: null } }, to: 'sensitive' },
  },
  agencyFeesDescription: {
    onUpdateAgencyFees: (_, updates) => ({ save: { updates }, to: 'sensitive' }),
  },

  timeline: { onUpdateTimeline: (_, timeline) => ({ save: { updates: { timeline } }, to: 'sensitive' }) },
  sensitive: {
    onUpdate: ({ post }, sensitiveContentInvolved) => ({
      save: { updates: { sensitiveContentInvolved } },
      to: sensitiveContentInvolved ? 'sensitiveDisclaimer' : afterSensitive(post),
    }),
  },
  sensitiveDisclaimer: { onContinue: ({ post }) => ({ to: afterSensitive(post) }) },
  gender: { onUpdate: (_, preferGender) => ({ save: { updates: { preferGender } }, to: 'preferences' }) },
  preferences: { onUpdate: (_, updates) => ({ save: { updates }, to: 'genres' }) },
  genres: { onUpdate: (_, genres) => ({ save: { genres }, to: 'description' }) },
  description: {
    onUpdate: ({ post }, answer) => ({
      save: answer,
      to: answer.saveForLater ? 'savedDrafts' : isPosterNew(post) ? 'addWork' : 'noDeadPosts',
    }),
  },

  addWork: { onContinue: () => ({ first: 'reviewPoster', to: 'addWorkDone' }) },
  addWorkDone: {
    onContinue: () => ({ to: 'noDeadPosts' }),
    onSaveForLater: () => ({ to: 'savedDrafts' }),
    onAddWork: () => ({ to: 'addWork', isReturn: true }),
  },
  noDeadPosts: { onContinue: () => ({ to: 'review' }) },
  review: {
    onContinue: () => ({ to: 'whatNext' }),
    onEdit: () => ({ to: 'editForReview' }),
    onSaveForLater: () => ({ to: 'savedDrafts' }),
  },
  editPost: {
    onUpdate: ({ post }, answer) => ({
      save: answer,
      to: afterEdit(post, answer) ?? (post?.status === 'draft' ? 'review' : 'updatedPost'),
    }),
    onCancel: () => ({ to: 'canceledEdit' }),
  },
  editForReview: {
    onUpdate: ({ post }, answer) => ({ save: answer, to: afterEdit(post, answer) ?? 'review' }),
    onCancel: () => ({ to: 'canceledEdit' }),
  },

  whatNext: { onContinue: () => ({ to: 'circulation' }) },
  circulation: {
    onContinue: ({ account: { profile } }) => {
      const isInReview = profile.securityLevel > 0 && profile.securityLevel < ApprovedLevel;
      return { to: isInReview ? 'share' : 'notifyConnections' };
    },
  },
  notifyConnections: { onContinue: () => ({ to: 'share' }) },
  share: { onContinue: () => ({ to: 'newPost' }) },
};

function afterJobType({ profile }: LoggedInSession, jobType: JobPost['jobType']): PostJobStep {
  if (!isScoutingJobType(jobType)) return 'howMany';
  const { defaultSpecialtyName: specialtyName } = profile;
  return specialtyName && !canPostScoutingJobType({ specialtyName })
    ? 'talentScoutingInfo'
    : 'experienceLevel';
}

function afterSensitive(post: JobPost | null): PostJobStep {
  return post && isModelJobPost(post) ? 'gender' : 'genres';
}

function afterEdit(post: JobPost | null, { saveForLater }: EditPostAnswer): Move['to'] | null {
  if (saveForLater) return 'savedDrafts';
  return isPosterNew(post) ? 'addWork' : null;
}

const isPosterNew = (post: JobPost | null) => post?.posterProfile.securityLevel === PendingLevel;
