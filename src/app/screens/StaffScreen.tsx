import type { ReactNode } from 'react';

import { useSession } from '@/core/session/SessionProvider';
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { useRoutePath } from '@/navigation/useRouteParams';

import { ScreenError } from './ScreenBoundary';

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
