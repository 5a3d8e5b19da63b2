import { record, records } from '../server/answers';
import type { Routes } from '../server/router';

/** What profiles and badges ask about jobs. */
export const jobRoutes: Routes = {
  'GET /v2/profiles/:slug/count-unseen-posted-job-posts': () => record('count', { total: 0 }),
  'GET /v2/profiles/:slug/count-unseen-applied-contracts': () => record('count', { total: 0 }),
  'GET /v2/profiles/:slug/posted-job-posts': () => records('jobPost', [], { total: 0, complete: true }),
};
