import { fireEvent, screen } from '@testing-library/react';

import { getImageSize } from '@/platform/images';

import { renderInApp } from '../../../test/renderInApp';
import { ImageCard } from './ImageCard';

vi.mock('@/platform/images', async (original) => ({ ...(await original()), getImageSize: vi.fn() }));

test('the small picture stands in until the large one is there; both leave sideways swipes to the pager', async () => {
  vi.mocked(getImageSize).mockImplementation((url) =>
    url === 'small.jpg' ? Promise.resolve({ width: 300, height: 400 }) : new Promise(() => {}),
  );
  renderInApp(
    <ImageCard
      accessibilityLabel="Headshot"
      height={400}
      previewUrl="small.jpg"
      sourceUrl="large.jpg"
      width={350}
    />,
  );
  const picture = await screen.findByAltText('Headshot');
  expect(document.querySelector('img[src="small.jpg"]')).not.toBeNull();
  expect(picture.closest<HTMLElement>('[style*="touch-action"]')?.style.touchAction).toBe('pan-x');

  fireEvent.load(picture);
  expect(document.querySelector('img[src="small.jpg"]')).toBeNull();
});
