import { BasicDeleteRequestDisplay } from '@/admin/requests/BasicDeleteRequestDisplay';
import type { AdminProfileSupportRequest } from '@/features/account-deletion/supportRequest';

import { AdminPanel } from '../displays/AdminPanel';

interface AdminSidebarDeleteRequestInfoProps {
  readonly deleteRequest: AdminProfileSupportRequest;
}

export function AdminSidebarDeleteRequestInfo({ deleteRequest }: AdminSidebarDeleteRequestInfoProps) {
  return (
    <AdminPanel>
      <BasicDeleteRequestDisplay deleteRequest={deleteRequest} />
    </AdminPanel>
  );
}
