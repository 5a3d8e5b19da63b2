import { stage } from '@/core/settings/config';
import type { Stage } from '@/core/settings/stageSettings';

/** The publisher of each stage that takes submissions from its own country only; null until it is known. */
const restrictedIds: Readonly<Record<Stage, number | null>> = {
  development: 507,
  staging: null,
  production: null,
};

export const isRestrictedPublisher = (profileId: number): boolean => profileId === restrictedIds[stage];
