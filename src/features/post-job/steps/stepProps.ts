import type { ComponentType } from 'react';

import type { RequestState } from '@/core/requests/useRequestReducer';
import type { LoggedInSession } from '@/core/session/session';
import type { JobExperienceLevel, JobPost, JobTimeline, JobType } from '@/domain/jobs/jobPost';
import type { Gender } from '@/domain/profile/profile';
import type { FileChanges } from '@/features/jobs/inputs/attachments/fileChanges';
import type { JobPostUpdateValues } from '@/features/jobs/jobPostUpdateValues';

export interface JobPostFetcher {
  /** Without its error while there is a post to show. */
  readonly req: RequestState<JobPost>;
  readonly refresh: () => Promise<void>;
}

/** What every step gets. It reports the answer; saving it and leading on are the wizard's. */
interface PostJobStepProps {
  /** Whom the job is for: the member, or a profile that they manage. */
  readonly account: LoggedInSession;
  /** The member who writes the post. */
  readonly editorSession: LoggedInSession;
  readonly jobPostFetcher: JobPostFetcher;
  /** The answer is being saved, or the next step is on its way. Further answers are ignored. */
  readonly loading: boolean;
}

export type JobPostChanges = Partial<JobPostUpdateValues>;

interface DescriptionAnswer {
  readonly updates: JobPostChanges;
  /** After a failure the same ones may come again. */
  readonly files: FileChanges;
  readonly saveForLater: boolean;
}

export interface EditPostAnswer extends DescriptionAnswer {
  /** Absent where they stay. */
  readonly genres?: readonly string[];
}

export interface EditPostStepProps extends PostJobStepProps {
  /** Lets the member go on without a change. */
  readonly initialIsDirty: boolean;
  /** Tells whether the post has the answer. */
  readonly onUpdate: (answer: EditPostAnswer) => Promise<boolean>;
  readonly onCancel: () => void;
}

type WithContinue = PostJobStepProps & { readonly onContinue: () => void };
type WithChanges = PostJobStepProps & { readonly onContinue: (updates: JobPostChanges) => void };
type WithUpdate<TAnswer> = PostJobStepProps & { readonly onUpdate: (answer: TAnswer) => void };

interface SelectSpecialtyStepProps extends PostJobStepProps {
  readonly jobPostSlug: string | null;
  readonly specialty: string | null;
  readonly onSelectSpecialty: (specialtyName: string) => void;
}

/** The steps that ask or tell something; choosing the poster comes before them. */
export interface PostJobStepViewProps {
  readonly seekingOrOffering: PostJobStepProps & {
    readonly onSeeking: () => void;
    readonly onOffering: () => void;
  };
  readonly offeringServicesInfo: WithContinue;
  readonly offeringServicesDone: WithContinue;
  readonly selectSpecialty: SelectSpecialtyStepProps;
  readonly jobType: PostJobStepProps & { readonly onSelectJobType: (jobType: JobType) => void };
  readonly talentScoutingInfo: WithContinue;
  readonly experienceLevel: WithUpdate<JobExperienceLevel>;
  readonly howMany: PostJobStepProps & { readonly onSelectHowMany: (choice: 'one' | 'many') => void };
  readonly location: WithChanges;
  readonly payment: PostJobStepProps & { readonly onSelectPayment: (isPaid: boolean) => void };
  readonly paymentDisclaimer: WithContinue;
  readonly paymentAmount: WithChanges;
  readonly agencyFees: PostJobStepProps & { readonly onContinue: (hasFees: boolean) => void };
  readonly agencyFeesDescription: PostJobStepProps & {
    readonly onUpdateAgencyFees: (updates: JobPostChanges) => void;
  };
  readonly timeline: PostJobStepProps & { readonly onUpdateTimeline: (timeline: JobTimeline) => void };
  readonly sensitive: WithUpdate<boolean>;
  readonly sensitiveDisclaimer: WithContinue;
  readonly gender: WithUpdate<Gender | null>;
  readonly preferences: WithUpdate<JobPostChanges>;
  /** Without any where they stay. */
  readonly genres: WithUpdate<readonly string[] | undefined>;
  readonly description: WithUpdate<DescriptionAnswer>;
  readonly addWork: WithContinue;
  readonly addWorkDone: WithContinue & {
    readonly onSaveForLater: () => void;
    readonly onAddWork: () => void;
  };
  readonly noDeadPosts: WithContinue;
  readonly review: WithContinue & { readonly onEdit: () => void; readonly onSaveForLater: () => void };
  readonly editPost: EditPostStepProps;
  readonly editForReview: EditPostStepProps;
  readonly whatNext: WithContinue;
  readonly circulation: WithContinue;
  readonly notifyConnections: WithContinue;
  readonly share: WithContinue;
}

export type AskingStep = keyof PostJobStepViewProps;

/** What a step gets that waits for the post. */
export type StepPropsWithPost<TStep extends AskingStep> = PostJobStepViewProps[TStep] & {
  readonly jobPost: JobPost;
};

/** A group of steps, each loaded when it is reached. */
export type PostJobStepLoaders<TStep extends AskingStep> = {
  readonly [Step in TStep]: () => ComponentType<PostJobStepViewProps[Step]>;
};
