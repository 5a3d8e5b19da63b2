import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import type { Credit } from '@/domain/works/work';
import { getCreditsForDisplay } from '@/domain/works/workCredits';

import { getCreditsText } from './getCreditsText';

const MAX_HEADSHOTS = 5;

/** The people who made a work, as one line can show them. */
export function useCreditsLine(credits: readonly Credit[], uploaderProfileId: number) {
  const session = useSession();
  const shown = getCreditsForDisplay({
    workCredits: credits,
    uploaderProfileId,
    viewerProfileId: getViewerProfile(session)?.id ?? null,
    excludeBlocked: true,
  });
  return {
    publication: shown.publicationCredit?.creditedProfile ?? null,
    headshotProfiles: shown.nonPublicationCredits
      .slice(0, MAX_HEADSHOTS)
      .map(({ creditedProfile }) => creditedProfile),
    creditsText: getCreditsText({ ...shown, showPublicationAsOp: true }),
  };
}
