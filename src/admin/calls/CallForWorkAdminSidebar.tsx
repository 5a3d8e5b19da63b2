import type { ReactNode } from 'react';

import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import type { Profile } from '@/features/profile/profile';

import { UnfinishedSidebar } from '../UnfinishedSidebar';

interface CallForWorkAdminSidebarProps {
  /** Null while it is loading, like its publisher. */
  readonly category: SubmissionCategory | null;
  readonly orgProfile: Profile | null;
  readonly onRefresh?: () => void;
  /** The screen. */
  readonly children: ReactNode;
}

/** What staff see and do with a call while admin mode is on, beside its page. */
export function CallForWorkAdminSidebar({ category, children }: CallForWorkAdminSidebarProps) {
  return (
    <UnfinishedSidebar id={category?.id ?? null} subject="calls for work">
      {children}
    </UnfinishedSidebar>
  );
}
