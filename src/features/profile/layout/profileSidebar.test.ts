import { getProfileDetailSidebarWidth, shouldShowProfileDetailSidebar } from './profileSidebar';

test.each([
  { width: 1023, hasSidebar: false, sidebarWidth: 360 },
  { width: 1024, hasSidebar: true, sidebarWidth: 360 },
  { width: 1200, hasSidebar: true, sidebarWidth: 400 },
  { width: 1260, hasSidebar: true, sidebarWidth: 420 },
  { width: 2000, hasSidebar: true, sidebarWidth: 420 },
])('a page $width wide: sidebar $hasSidebar, $sidebarWidth', ({ width, hasSidebar, sidebarWidth }) => {
  expect(shouldShowProfileDetailSidebar(width)).toBe(hasSidebar);
  expect(getProfileDetailSidebarWidth(width)).toBeCloseTo(sidebarWidth, 0);
});
