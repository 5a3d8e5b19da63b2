import { getCallFormWorkGridListInfo } from './callGrid';

test.each([
  { width: 250, padding: 10, gives: { cols: 2, itemWidth: 107 } },
  { width: 390, padding: 10, gives: { cols: 2, itemWidth: 177, colMargin: 15, logoAlign: 'center' } },
  { width: 800, padding: 30, gives: { cols: 2, itemWidth: 362, logoAlign: 'left' } },
  { width: 1366, padding: 30, gives: { cols: 4, itemWidth: 311, colMargin: 20, rowMargin: 30 } },
  { width: 2000, padding: 30, gives: { cols: 5, itemWidth: 372 } },
])('$width gives $gives', ({ width, padding, gives }) => {
  const info = getCallFormWorkGridListInfo({
    containerWidth: width,
    paddingHorizontal: padding,
    isMobile: width < 737,
    isDesktop: width > 1024,
  });
  expect(info).toMatchObject(gives);
});
