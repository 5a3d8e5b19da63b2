import { BasicDeleteRequestDisplay } from '@/admin/requests/BasicDeleteRequestDisplay';
import type { AdminProfileSupportRequest } from '@/features/account-deletion/supportRequest';

import { AdminPanel } from '../displays/AdminPanel';

export function AdminSidebarDeleteRequestInfo(props: { readonly deleteRequest: AdminProfileSupportRequest }) {
  return (
    <AdminPanel>
      <BasicDeleteRequestDisplay {...props} />
    </AdminPanel>
  );
}
