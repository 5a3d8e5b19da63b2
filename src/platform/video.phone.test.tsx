import { render } from '@testing-library/react';

const sources: unknown[] = [];

vi.mock('expo', () => ({ useEventListener() {} }));
vi.mock('expo-video', () => {
  const player = { play() {}, pause() {} };
  return { VideoView: () => null, useVideoPlayer: (source: unknown) => (sources.push(source), player) };
});
vi.mock('@preeternal/react-native-cookie-manager', () => ({
  default: {
    getCookieHeader: async (url: string) =>
      url.startsWith('https://api.pelgra.example/') ? 'session="a=b"' : '',
  },
}));

const PLACES: Readonly<Record<string, string>> = {
  'https://api.pelgra.example/films/4': '/films/four',
  'https://api.pelgra.example/films/5': 'https://storage.example/5?signed',
};

// Android's player keeps no cookies: it sends the headers that it is given, also to where it is sent on.
test.each([
  ['/films/3', { uri: 'https://api.pelgra.example/films/3', headers: { Cookie: 'session="a=b"' } }],
  ['/films/4', { uri: 'https://api.pelgra.example/films/four', headers: { Cookie: 'session="a=b"' } }],
  ['/films/5', { uri: 'https://storage.example/5?signed' }],
  ['file:///cache/film.mp4', 'file:///cache/film.mp4'],
])('%s is asked for with the login, and nobody else gets that', async (path, source) => {
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    const place = PLACES[url as string];
    return new Response(null, place ? { status: 302, headers: { location: place } } : {});
  });
  const { VideoView } = await vi.importActual<typeof import('./video')>('./video.tsx');
  render(<VideoView playing url={path.startsWith('/') ? `https://api.pelgra.example${path}` : path} />);
  await vi.waitFor(() => expect(sources.at(-1)).toEqual(source));
});
