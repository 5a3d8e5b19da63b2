import * as images from '@/platform/images';
import type { PickedFile } from '@/ui/media/pickedFile';

import { validateLogoImage } from './validateLogoImage';

function createFile(size: number, signature = '\x89PNG\r\n\x1a\n'): PickedFile {
  const head = new DataView(new ArrayBuffer(24));
  Array.from(signature, (letter, index) => head.setUint8(index, letter.charCodeAt(0)));
  head.setUint32(16, size);
  head.setUint32(20, size);
  return { blob: new Blob([head.buffer]), data: { uri: 'file:///logo.png' } } as PickedFile;
}

test.each([
  { what: 'white letters', opacity: 0.3, brightness: 1, fault: undefined },
  { what: 'grey letters', opacity: 0.3, brightness: 0.45, fault: 'foregroundTooDark' },
  { what: 'a white box', opacity: 1, brightness: 1, fault: 'backgroundNotTransparent' },
])('$what: $fault', async ({ opacity, brightness, fault }) => {
  vi.spyOn(images, 'getImageTone').mockResolvedValueOnce({ opacity, brightness });
  expect(await validateLogoImage(createFile(500))).toBe(fault);
});

test('what only pretends to be a PNG is refused; one too large to look at is not judged', async () => {
  const look = vi.spyOn(images, 'getImageTone').mockRejectedValue(new Error('Broken'));
  expect(await validateLogoImage(createFile(500))).toBe('notPng');
  look.mockClear();
  expect(await validateLogoImage(createFile(500, 'GIF89a'))).toBe('notPng');
  await expect(validateLogoImage(createFile(6000))).rejects.toThrow();
  expect(look).not.toHaveBeenCalled();
});
