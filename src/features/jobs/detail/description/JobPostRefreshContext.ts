import { createContext, use } from 'react';

interface JobPostRefresh {
  /** Reads the shown post again. */
  readonly refresh: (() => void) | null;
}

/** Lends the refresh of a screen's job post to the views inside. */
export const JobPostRefreshContext = createContext<JobPostRefresh>({ refresh: null });

export function useJobPostRefreshContext(): JobPostRefresh {
  return use(JobPostRefreshContext);
}
