import { act, fireEvent, render } from '@testing-library/react';

import * as images from '@/platform/images';

import { createWork } from '../../../test/works';
import { HeroCard } from './HeroCard';

const getImage = () => document.querySelector('img');

afterEach(() => {
  vi.restoreAllMocks();
});

test.each([
  { props: { heroUuid: 'h1', size: 'verySmall' } as const, name: 'h1_700x300_jpg.webp' },
  { props: { heroUrl: 'https://x.test/a.jpg', heroUuid: 'h1' }, name: 'a.jpg' },
  { props: { work: createWork(), size: 'small' } as const, name: 'uuid-1_' },
  { props: {}, name: undefined },
])('$props shows $name', ({ props, name }) => {
  render(<HeroCard {...props} />);
  const shown = getImage()?.src;
  if (name) expect(shown).toContain(`/${name}`);
  else expect(shown).toBeUndefined();
});

test('a picture that moves up waits for its size, and stays away without one', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  const lookUp = vi.spyOn(images, 'getImageSize').mockResolvedValueOnce({ width: 400, height: 800 });
  const { unmount } = render(<HeroCard heroUrl="https://x.test/a.jpg" topOffset={0.25} />);
  expect(getImage()).toBeNull();
  await act(async () => {});
  expect(getImage()).not.toBeNull();
  unmount();

  lookUp.mockRejectedValueOnce(new Error('gone'));
  render(<HeroCard heroUrl="https://x.test/b.jpg" topOffset={0.25} />);
  await act(async () => {});
  expect(getImage()).toBeNull();
});

test('a picture that fails to load leaves its place to the colour', () => {
  render(<HeroCard heroUrl="https://x.test/a.jpg" />);
  fireEvent.error(getImage()!);
  expect(getImage()).toBeNull();
});
