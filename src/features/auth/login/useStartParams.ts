import { readNumber, readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';

/** What every step of a login or signup is told, and tells the next one. */
export interface StartOrigin {
  /** Where in the app the visitor was asked to sign in. */
  readonly source: string;
  /** The page that they were on, or wanted. */
  readonly target: string;
  /** Whom of an invite's recipients the visitor said they are. */
  readonly inviteRecipientProfileId: number | null;
}

export function useStartParams() {
  const params = useRouteParams();
  const origin: StartOrigin = {
    source: readText(params.source) ?? '',
    target: readText(params.target) ?? '',
    inviteRecipientProfileId: readNumber(params.inviteRecipientProfileId) || null,
  };
  return { email: readText(params.email), origin };
}
