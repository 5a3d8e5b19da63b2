import type { ReactNode } from 'react';

import { config } from '@/core/config';
import { useSession } from '@/core/SessionProvider';
import { t } from '@/core/translations';
import { isStaffAdmin } from '@/domain/permissions';

import { ScreenError } from './ScreenBoundary';
import { useRoutePath } from './useRouteParams';

/** A screen for staff; in builds that the public doesn't get, for everyone. To others there is nothing here. */
export function StaffScreen({ children }: { readonly children: ReactNode }) {
  const path = useRoutePath();
  const mayOpen = isStaffAdmin(useSession()) || config.stage !== 'production';
  return mayOpen ? (
    children
  ) : (
    <ScreenError message={t('notFoundMessage', { path })} title={t('notFoundTitle')} />
  );
}
