import type { ReactNode } from 'react';

import type { Profile } from '@/features/profile/profile';

import { UnfinishedSidebar } from '../UnfinishedSidebar';

interface ProfileAdminSidebarProps {
  /** Null while it is loading. */
  readonly profile: Profile | null;
  readonly onRefresh: () => Promise<void>;
  /** The screen. */
  readonly children: ReactNode;
}

/** What staff see and do with a profile while admin mode is on, beside its page. */
export function ProfileAdminSidebar({ profile, children }: ProfileAdminSidebarProps) {
  return (
    <UnfinishedSidebar id={profile?.id ?? null} subject="profiles">
      {children}
    </UnfinishedSidebar>
  );
}
