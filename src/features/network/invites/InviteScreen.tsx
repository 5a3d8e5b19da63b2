import { t } from '@/core/texts/translations';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { ScreenTheme } from '@/ui/theme/themes';

import { InviteContent } from './InviteContent';
import { useViewerSlugWithRedirect } from './useViewerSlugWithRedirect';

/** Brings the people whom the member knows. */
export function InviteScreen() {
  const slug = useViewerSlugWithRedirect({ preferOrg: true });
  useTrackPageView({ title: t('invite'), contentGroup: 'account', eventType: 'viewedInvitePage' }, [], slug);
  if (!slug) return null;
  return (
    <ScreenTheme type="light">
      <InviteContent key={slug} profileSlug={slug} />
    </ScreenTheme>
  );
}
