import type { PickedFile } from '@/ui/media/pickedFile';
import { getVideoDimensions } from '@/ui/media/videoPreview';

import { validateDigitalFile } from './digitalFiles';

vi.mock('@/ui/media/videoPreview', () => ({ getVideoDimensions: vi.fn() }));

const LARGEST = 52_428_800;

test.each([
  { name: 'a.jpg', width: 800, height: 800, says: null },
  { name: 'a.jpg', width: 799, height: 800, says: 'Images must be at least 1000x1000' },
  { name: 'a.heic', width: 2000, height: 2000, says: 'Unsupported file type' },
  { name: 'a.mp4', width: 480, height: 360, bytes: LARGEST, says: null },
  { name: 'a.mov', width: 359, height: 480, says: 'Videos must be at least 360x480' },
  { name: 'a.mp4', width: 720, height: 1280, bytes: LARGEST + 1, says: 'Videos cannot exceed 52 MB' },
])('$name of $width by $height ($bytes bytes): $says', async ({ name, width, height, bytes = 1, says }) => {
  vi.mocked(getVideoDimensions).mockResolvedValue({ width, height });
  const file = { name, blob: { size: bytes } } as unknown as PickedFile;
  const checked = validateDigitalFile(file, { width, height });
  await (says ? expect(checked).rejects.toThrow(says) : expect(checked).resolves.toBeUndefined());
});
