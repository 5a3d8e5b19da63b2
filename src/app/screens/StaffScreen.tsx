import type { ReactNode } from 'react';

import { useSession } from '@/core/session/SessionProvider';
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { useRoutePath } from '@/navigation/useRouteParams';

import { ScreenError } from './ScreenBoundary';

interface StaffScreenProps {
  /** Lets everyone in where the public doesn't come. */
  readonly inPublicBuilds: boolean;
  readonly children: ReactNode;
}

/** A screen for staff. To others there is nothing here. */
export function StaffScreen({ inPublicBuilds, children }: StaffScreenProps) {
  const path = useRoutePath();
  const mayOpen = isStaffAdmin(useSession()) || (inPublicBuilds && config.stage !== 'production');
  return mayOpen ? (
    children
  ) : (
    <ScreenError message={t('notFoundMessage', { path })} title={t('notFoundTitle')} />
  );
}
