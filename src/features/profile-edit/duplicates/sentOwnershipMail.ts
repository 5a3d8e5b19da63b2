import type { ApiClient } from '@/core/api/ApiClient';
import type { VerificationEmail } from '@/domain/profile/profileDupeApi';

/** So long a member looks for the mail that they have, before another goes out by itself. */
const FRESH_MS = 10 * 60 * 1000;

interface SentMail {
  readonly subject: string;
  readonly sentAt: number;
  readonly mail: VerificationEmail;
}

const lastMails = new WeakMap<ApiClient, SentMail>();

export function rememberOwnershipMail(apiClient: ApiClient, subject: string, mail: VerificationEmail): void {
  lastMails.set(apiClient, { subject, sentAt: Date.now(), mail });
}

/** The mail that is on its way already, for who went back and chose the same again. */
export function findOwnershipMail(apiClient: ApiClient, subject: string): VerificationEmail | null {
  const last = lastMails.get(apiClient);
  return last?.subject === subject && Date.now() - last.sentAt < FRESH_MS ? last.mail : null;
}
