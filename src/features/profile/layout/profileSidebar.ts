const NARROWEST_SIDEBAR = 360;
const WIDEST_SIDEBAR = 420;

/** Whether who somebody is stands beside their works, and not above them. */
export const shouldShowProfileDetailSidebar = (width: number): boolean => width >= 1024;

export const getProfileDetailSidebarWidth = (width: number): number =>
  Math.min(WIDEST_SIDEBAR, Math.max(NARROWEST_SIDEBAR, width / 3));
