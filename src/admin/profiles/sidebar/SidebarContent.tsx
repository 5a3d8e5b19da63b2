import { type ComponentType, type Ref, useRef } from 'react';

import type { Profile } from '@/domain/profile/profile';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';

import { AdminSidebarProfileButtons } from '../actions/AdminSidebarProfileButtons';
import type { DetailsHandle } from './useDetailsRefresh';

export interface DetailsProps {
  readonly profile: Profile;
  readonly ref?: Ref<DetailsHandle>;
}

export interface SidebarContentProps {
  readonly profile: Profile;
  /** Loads what the screen shows. */
  readonly onRefresh?: () => unknown;
}

interface AnyContentProps extends SidebarContentProps {
  readonly detailsComponent: ComponentType<DetailsProps>;
}

/** What staff can do with a profile, above what they know of it. */
export function SidebarContent({ profile, onRefresh, detailsComponent: Details }: AnyContentProps) {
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
      <Details profile={profile} ref={detailsRef} />
    </>
  );
}
