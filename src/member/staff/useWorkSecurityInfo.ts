import { useFetcher } from '@/core/requests/useFetcher';
import type { Session } from '@/core/session/session';
import { isSupportAdmin } from '@/domain/profile/permissions';
import type { Work } from '@/domain/works/work';
import { getWorkThing } from '@/domain/works/workApi';
import type { WorkWithSecurityInfo } from '@/domain/works/workSecurityInfo';
import { getWithSecurityInfo } from '@/domain/works/workStaffApi';

/** What may happen to a work, for staff; null for others, and until it is known. */
export function useWorkSecurityInfo(session: Session, { slug }: Work): WorkWithSecurityInfo | null {
  const { data } = useFetcher(
    getWithSecurityInfo,
    { slug },
    { enabled: isSupportAdmin(session), about: getWorkThing(slug) },
  ).req;
  return data?.work.slug === slug ? data : null;
}
