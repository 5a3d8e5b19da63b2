import type { ReactNode } from 'react';

import { isDetailedSubmissionCategory } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';

import { AdminSidebar } from '../profiles/sidebar/AdminSidebar';
import { AdminSidebarCallForWorkContent } from './AdminSidebarCallForWorkContent';

interface CallForWorkAdminSidebarProps {
  /** Null while it is loading, like its publisher. */
  readonly category: SubmissionCategory | null;
  readonly orgProfile: Profile | null;
  readonly onRefresh?: () => void;
  /** The screen. */
  readonly children: ReactNode;
}

/** What staff see and do with a call while admin mode is on, beside its page. */
export function CallForWorkAdminSidebar(props: CallForWorkAdminSidebarProps) {
  const { category, orgProfile, onRefresh, children } = props;
  return (
    <AdminSidebar
      renderSidebarContent={() =>
        category && orgProfile && isDetailedSubmissionCategory(category) ? (
          <AdminSidebarCallForWorkContent
            category={category}
            key={category.id}
            onRefresh={onRefresh}
            org={orgProfile}
          />
        ) : null
      }
    >
      {children}
    </AdminSidebar>
  );
}
