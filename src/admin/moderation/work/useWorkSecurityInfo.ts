import { useFetcher } from '@/core/requests/useFetcher';
import type { Session } from '@/core/session/session';
import { isSupportAdmin } from '@/domain/profile/permissions';
import type { Work } from '@/features/work/work';
import { getWorkThing } from '@/features/work/workApi';
import type { WorkWithSecurityInfo } from '@/features/work/workSecurityInfo';
import { getWithSecurityInfo } from '@/features/work/workStaffApi';

/** What may happen to a work, for staff; null for others, and until it is known. */
export function useWorkSecurityInfo(session: Session, { slug }: Work): WorkWithSecurityInfo | null {
  const { data } = useFetcher(
    getWithSecurityInfo,
    { slug },
    { enabled: isSupportAdmin(session), about: getWorkThing(slug) },
  ).req;
  return data?.work.slug === slug ? data : null;
}
