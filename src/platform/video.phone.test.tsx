import { render } from '@testing-library/react';

const sources: unknown[] = [];

vi.mock('expo', () => ({ useEventListener() {} }));
vi.mock('expo-video', () => {
  const player = { play() {}, pause() {} };
  return { VideoView: () => null, useVideoPlayer: (source: unknown) => (sources.push(source), player) };
});
vi.mock('./cookies', () => ({ readCookies: async () => ({ session: { value: 'abc' } }) }));

// Android's player keeps no cookies: it sends the headers that it is given, and no others.
test.each([
  [
    'https://api.pelgra.example/films/3',
    { uri: 'https://api.pelgra.example/films/3', headers: { Cookie: 'session=abc' } },
  ],
  ['file:///cache/film.mp4', 'file:///cache/film.mp4'],
])('%s is asked for with the login that belongs to it', async (url, source) => {
  const { VideoView } = await vi.importActual<typeof import('./video')>('./video.tsx');
  render(<VideoView playing url={url} />);
  await vi.waitFor(() => expect(sources.at(-1)).toEqual(source));
});
