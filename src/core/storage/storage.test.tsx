import { getValue, removeValue, setValue } from './storage';

test.each([null, false, 0, 'en', ['a'], { nested: { list: [1, null] } }])(
  '%j comes back as it was stored',
  async (value) => {
    await setValue('key', value);
    expect(await getValue('key')).toEqual(value);

    await removeValue('key');
    expect(await getValue('key')).toBeNull();
  },
);
