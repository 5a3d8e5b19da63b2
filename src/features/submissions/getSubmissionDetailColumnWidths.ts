import { isDesktopWidth } from '@/core/settings/thisPlatform';

interface ColumnWidths {
  /** Null where the list, or the details, have a screen of their own. */
  readonly listWidth: number | null;
  readonly sidebarWidth: number | null;
}

/** Wide windows show the list, the chat and the details beside each other. */
export function getSubmissionDetailColumnWidths(windowWidth: number): ColumnWidths {
  if (!isDesktopWidth(windowWidth)) return { listWidth: null, sidebarWidth: null };
  return { listWidth: windowWidth > 1300 ? 360 : 330, sidebarWidth: windowWidth < 1200 ? 330 : 420 };
}
