import { getRandomBytes, randomUUID } from 'expo-crypto';

/** Both come from the system's secure source. */
export function randomUuid(): string {
  return randomUUID();
}

export function randomBytes(count: number): Uint8Array {
  return getRandomBytes(count);
}
