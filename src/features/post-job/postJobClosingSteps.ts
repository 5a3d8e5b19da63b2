import { AddWorkDoneStep } from './portfolio/AddWorkDoneStep';
import { AddWorkStep } from './portfolio/AddWorkStep';
import { NoDeadPostsStep } from './portfolio/NoDeadPostsStep';
import { CirculationStep } from './spread/CirculationStep';
import { NotifyConnectionsStep } from './spread/NotifyConnectionsStep';
import { ShareStep } from './spread/ShareStep';
import type { AskingStep, PostJobStepLoaders } from './steps/stepProps';

/** What a post needs beside its answers, and how members hear of it. */
export const postJobClosingSteps = {
  addWork: () => AddWorkStep,
  addWorkDone: () => AddWorkDoneStep,
  noDeadPosts: () => NoDeadPostsStep,
  circulation: () => CirculationStep,
  notifyConnections: () => NotifyConnectionsStep,
  share: () => ShareStep,
} satisfies Partial<PostJobStepLoaders<AskingStep>>;
