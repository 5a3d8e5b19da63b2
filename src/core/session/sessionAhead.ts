import { ApiClient } from '@/core/api/ApiClient';
import { createAhead } from '@/core/requests/createAhead';

import { fetchSession, type Session } from './session';

/** The session that the app begins with. */
export const sessionAhead = createAhead<{ readonly inviteToken: string | null }, Session>();

/** Nothing shows without the session: it is on its way while the rest of the app loads. */
export function askForSession(): Promise<Session> {
  const question = { inviteToken: null };
  const session = fetchSession(new ApiClient(), question);
  sessionAhead.ask(question, () => session);
  return session;
}
