import { getItem, removeItem, setItem } from '@/platform/storage';

beforeEach(() => removeItem('unsent'));

/** The app as it starts again on the same phone. */
async function startApp(memberId: number | null) {
  vi.resetModules();
  const unsent = await import('./unsent');
  unsent.setUnsentOwner(memberId);
  await unsent.loadUnsent();
  return unsent;
}

test('what was written is there for its writer only, after a restart and a login that ran out', async () => {
  const { getUnsentText, setUnsentOwner } = await startApp(7);
  getUnsentText('work/fog').set('What a light');
  setUnsentOwner(null);
  getUnsentText('work/fog').set('A visitor writes nothing');
  await vi.waitFor(async () => expect(await getItem('unsent')).toContain('light'));

  const next = await startApp(8);
  expect(next.getUnsentText('work/fog').get()).toBe('');
  next.setUnsentOwner(7);
  expect(next.getUnsentText('work/fog').get()).toBe('What a light');

  next.dropAllUnsentOf(7);
  await vi.waitFor(async () => expect(await getItem('unsent')).toBeNull());
  expect(next.getUnsentText('work/fog').get()).toBe('');
});

test.each(['[', '3', '{"7":3,"8":{"text/work/fog":{}}}'])(
  'broken storage (%s) holds nothing up',
  async (text) => {
    await setItem('unsent', text);
    const { getUnsentText, setUnsentOwner } = await startApp(7);
    expect(getUnsentText('work/fog').get()).toBe('');
    setUnsentOwner(8);
    expect(getUnsentText('constructor').get() + getUnsentText('work/fog').get()).toBe('');
  },
);
