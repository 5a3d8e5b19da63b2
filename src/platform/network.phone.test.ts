import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';

vi.mock('@react-native-community/netinfo', () => ({ addEventListener: vi.fn(), fetch: vi.fn() }));

const load = () => vi.importActual<typeof import('./network')>('./network.ts');

// As ConnectivityReceiver.java puts it; "unknown" is what it says until it has looked.
const unknown = { type: 'unknown', isConnected: false } as NetInfoState;
const none = { type: 'none', isConnected: false } as NetInfoState;
const wifi = { type: 'wifi', isConnected: true } as NetInfoState;

test.each([
  { what: 'the start of the app', states: [unknown, wifi], returns: 0 },
  { what: 'a start without a network', states: [unknown, none, wifi], returns: 1 },
  { what: 'a tunnel', states: [wifi, none, none, wifi, wifi], returns: 1 },
])('in $what the network comes back $returns times', async ({ states, returns }) => {
  const { onNetworkReturn } = await load();
  const listener = vi.fn();
  onNetworkReturn(listener);
  states.forEach(vi.mocked(addEventListener).mock.lastCall![0]);
  expect(listener).toHaveBeenCalledTimes(returns);
});

test.each([
  [unknown, true],
  [none, false],
  [wifi, true],
])('%o counts as a network: %s', async (state, counts) => {
  vi.mocked(fetch).mockResolvedValue(state);
  expect(await (await load()).hasNetwork()).toBe(counts);
});
