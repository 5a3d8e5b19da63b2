import { stage } from '@/core/settings/config';

const idsByStage: Readonly<Record<typeof stage, readonly number[]>> = {
  development: [507],
  staging: [507],
  production: [507],
};

/** Publishers that take submissions from their own country only. */
export const isRestrictedPublisher = (profileId: number): boolean => idsByStage[stage].includes(profileId);
