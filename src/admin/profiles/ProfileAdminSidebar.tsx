import type { ReactNode } from 'react';

import type { Profile } from '@/domain/profile/profile';

import { AdminSidebarOrgProfileContent } from './organisation/AdminSidebarOrgProfileContent';
import { AdminSidebarProfileContent } from './person/AdminSidebarProfileContent';
import { AdminSidebar } from './sidebar/AdminSidebar';

interface ProfileAdminSidebarProps {
  /** Null while it is loading. */
  readonly profile: Profile | null;
  readonly onRefresh?: () => unknown;
  /** The screen. */
  readonly children: ReactNode;
}

/** What staff see and do with a profile while admin mode is on, beside its page. */
export function ProfileAdminSidebar({ profile, onRefresh, children }: ProfileAdminSidebarProps) {
  const renderSidebarContent = () => {
    if (!profile) return null;
    if (profile.profileType === 'organization') {
      return <AdminSidebarOrgProfileContent key={profile.id} onRefresh={onRefresh} org={profile} />;
    }
    return <AdminSidebarProfileContent key={profile.id} onRefresh={onRefresh} profile={profile} />;
  };
  return <AdminSidebar renderSidebarContent={renderSidebarContent}>{children}</AdminSidebar>;
}
