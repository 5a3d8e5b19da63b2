import { Image } from 'expo-image';

vi.mock('expo-image', () => ({ Image: { generateThumbhashAsync: vi.fn() } }));

test.each([
  { what: 'a white box', summary: 'PwgWBQB3', opacity: 1, brightness: 1 },
  { what: 'black letters on nothing', summary: 'AAiWBQA1', opacity: 1 / 3, brightness: 0 },
  { what: 'white letters on nothing', summary: 'PwiWBQAF', opacity: 1 / 3, brightness: 1 },
])('$what covers $opacity of the ground', async ({ summary, opacity, brightness }) => {
  const { getImageTone } = await vi.importActual<typeof import('./images')>('./images.tsx');
  vi.spyOn(Image, 'generateThumbhashAsync').mockResolvedValue(summary);
  expect(await getImageTone('file:///logo.png')).toEqual({ opacity, brightness });
});
