const SIDEBAR_BREAKPOINT = 1024;

export function shouldShowWorkDetailSidebar(containerWidth: number): boolean {
  return containerWidth >= SIDEBAR_BREAKPOINT;
}

export function getWorkDetailSidebarWidth(containerWidth: number): number {
  return Math.min(400, Math.max(360, containerWidth / 3));
}
