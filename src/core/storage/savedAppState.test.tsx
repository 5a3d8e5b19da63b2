import { clearSavedAppState, getSavedAppState, saveAppState } from './savedAppState';

afterEach(async () => {
  vi.restoreAllMocks();
  await clearSavedAppState();
});

test('the open screens come back, without the secrets of links', async () => {
  const route = (params: object, path?: string) => ({ name: 'screen', params, path });
  await saveAppState({
    navState: {
      routes: [
        route({ slug: 'ana', token: 'one-time' }, '/reset-password?token=one-time'),
        route({ screen: 'signup', params: { invite: 'one-time', tab: 'works' } }, '/ana'),
      ],
    },
  });

  const saved = await getSavedAppState();
  expect(saved?.navState.routes).toEqual([
    { name: 'screen', params: { slug: 'ana' } },
    { name: 'screen', params: { screen: 'signup', params: { tab: 'works' } }, path: '/ana' },
  ]);
  expect(saved?.savedAt).toBeCloseTo(Date.now(), -4);
});

test.each(['not JSON', '"text"', '{}', '{"navState": 1}'])(
  'a record like %s counts as none',
  async (text) => {
    localStorage.setItem('savedState', text);
    expect(await getSavedAppState()).toBeNull();
  },
);

test('a state that cannot be stored takes the last one with it', async () => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  await saveAppState({ navState: { routes: [{ name: 'feed' }] } });

  const circular: { self?: unknown } = {};
  circular.self = circular;
  await saveAppState({ navState: { routes: [{ name: 'feed', params: circular }] } });

  expect(await getSavedAppState()).toBeNull();
  expect(log).toHaveBeenCalledWith('Unable to save state', expect.any(Error));
});
