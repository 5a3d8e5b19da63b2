import { readNumber, readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';

/** What every screen on the way in is told: why the visitor came, and where they were going. */
export function useStartParams() {
  const params = useRouteParams();
  return {
    email: readText(params.email),
    source: readText(params.source) ?? '',
    target: readText(params.target) ?? '',
    /** Whom of an invite's recipients the visitor said they are. */
    inviteRecipientProfileId: readNumber(params.inviteRecipientProfileId) || null,
  };
}
