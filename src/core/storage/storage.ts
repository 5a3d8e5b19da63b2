import { getItem, setItem } from '@/platform/storage';

export { removeItem as removeValue } from '@/platform/storage';

/** What was stored last under a key, or null. It may be older than this version of the app: check before use. */
export async function getValue(key: string): Promise<unknown> {
  const text = await getItem(key);
  return text === null ? null : JSON.parse(text);
}

/** Stores any JSON value. */
export async function setValue(key: string, value: unknown): Promise<void> {
  await setItem(key, JSON.stringify(value));
}
