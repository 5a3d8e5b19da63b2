import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** False when the system refuses the text. */
export function copyText(text: string): Promise<boolean> {
  return setStringAsync(text);
}

/** Empty when nothing was copied, or no text. */
export function readCopiedText(): Promise<string> {
  return getStringAsync();
}
