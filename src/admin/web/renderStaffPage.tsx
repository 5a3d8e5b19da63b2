import type { ReactElement } from 'react';

import { AdminWorkMetadataList } from '../moderation/metadata-list/AdminWorkMetadataList';
import { AdminProfileSupportRequestQueue } from '../requests/AdminProfileSupportRequestQueue';

/** The staff pages that the app draws itself, by their place below "/admin". The web app has all others. */
const STAFF_PAGES: Readonly<Record<string, () => ReactElement>> = {
  '/support-requests': () => <AdminProfileSupportRequestQueue />,
  '/work-metadata-list': () => <AdminWorkMetadataList />,
};

export function renderStaffPage(subpath: unknown): ReactElement | null {
  return typeof subpath === 'string' && Object.hasOwn(STAFF_PAGES, subpath) ? STAFF_PAGES[subpath]!() : null;
}
