import { useRef } from 'react';

import type { Profile } from '@/domain/profile/profile';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';

import { AdminSidebarProfileButtons } from '../actions/AdminSidebarProfileButtons';
import type { DetailsHandle } from '../sidebar/useDetailsRefresh';
import { AdminSidebarOrgProfileDetails } from './AdminSidebarOrgProfileDetails';

interface AdminSidebarOrgProfileContentProps {
  readonly org: Profile;
  /** Loads what the screen shows. */
  readonly onRefresh?: () => unknown;
}

/** What staff see of an organisation, and what they can do. */
export function AdminSidebarOrgProfileContent({ org, onRefresh }: AdminSidebarOrgProfileContentProps) {
  const [isAdminMode] = useAdminModeToggle();
  const detailsRef = useRef<DetailsHandle>(null);
  if (!isAdminMode) return null;

  const refresh = () => {
    onRefresh?.();
    detailsRef.current?.refresh();
  };
  return (
    <>
      <AdminSidebarProfileButtons onRefresh={refresh} profile={org} />
      <AdminSidebarOrgProfileDetails org={org} ref={detailsRef} />
    </>
  );
}
