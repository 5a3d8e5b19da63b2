import { useRef } from 'react';

import type { Profile } from '@/domain/profile/profile';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';

import { AdminSidebarProfileButtons } from '../actions/AdminSidebarProfileButtons';
import type { DetailsHandle } from '../sidebar/useDetailsRefresh';
import { AdminSidebarProfileDetails } from './AdminSidebarProfileDetails';

interface AdminSidebarProfileContentProps {
  readonly profile: Profile;
  /** Loads what the screen shows. */
  readonly onRefresh?: () => unknown;
}

/** What staff see of a person, and what they can do. */
export function AdminSidebarProfileContent({ profile, onRefresh }: AdminSidebarProfileContentProps) {
  const [isAdminMode] = useAdminModeToggle();
  const detailsRef = useRef<DetailsHandle>(null);
  if (!isAdminMode) return null;

  const refresh = () => {
    onRefresh?.();
    detailsRef.current?.refresh();
  };
  return (
    <>
      <AdminSidebarProfileButtons onRefresh={refresh} profile={profile} />
      <AdminSidebarProfileDetails profile={profile} ref={detailsRef} />
    </>
  );
}
