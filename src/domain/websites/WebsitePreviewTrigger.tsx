import { type ReactNode, useEffect, useState } from 'react';

import type { LoggedInSession } from '@/core/session/session';
import { useRouter } from '@/navigation/router';

/** So long the screen may take to come. */
const BUSY_MS = 1000;

interface WebsitePreviewTriggerProps {
  readonly session: LoggedInSession;
  /** Where the preview is opened from. */
  readonly source: string;
  /** The web path of that screen. */
  readonly sourcePath?: string;
  readonly showMarketingContent?: boolean;
  /** Draws the button. */
  readonly children: (open: () => void, isBusy: boolean) => ReactNode;
}

/** Opens the preview of the member's own website. */
export function WebsitePreviewTrigger(props: WebsitePreviewTriggerProps) {
  const { session, source, sourcePath, showMarketingContent, children } = props;
  const router = useRouter();
  const [isBusy, setIsBusy] = useState(false);

  useEffect(() => {
    if (!isBusy) return undefined;
    const timer = setTimeout(() => setIsBusy(false), BUSY_MS);
    return () => clearTimeout(timer);
  }, [isBusy]);

  const open = () => {
    setIsBusy(true);
    router.navigate({
      routeName: showMarketingContent ? 'website' : 'website-preview',
      params: { slug: session.profile.slug, source, ...(sourcePath && { sourcePath }) },
    });
  };
  return children(open, isBusy);
}
