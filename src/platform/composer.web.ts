import type { Mail } from './composer.types';
import { openAddress } from './links';

export async function composeTextMessage(message: string): Promise<void> {
  await openAddress(`sms:?body=${encodeURIComponent(message)}`);
}

export async function composeMail({ subject, body }: Mail): Promise<void> {
  await openAddress(`mailto:?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`);
}
