import { config } from '@/core/settings/config';

/** Publications are still being tried out: members don't get them yet. */
export function checkPublicationFeatureAllowed() {
  if (config.stage === 'production') throw new Error('Not allowed');
}
