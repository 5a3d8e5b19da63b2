import { StyleSheet } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { SettingsLayout } from '@/features/settings/kit/SettingsLayout';
import { useRouteParams } from '@/navigation/useRouteParams';
import { LoadingContent } from '@/ui/theme/LoadingContent';

import { revalidateWebsite } from '../revalidateWebsite';
import { useWebsiteSettings } from './useWebsiteSettings';
import { WebsiteSettingsContent } from './WebsiteSettingsContent';

interface WebsiteSettingsProps {
  /** The account of the profile whose website it is. */
  readonly session: LoggedInSession;
  readonly onRefresh: () => Promise<void>;
}

/** A member's website and page of links, and everything that can be done about them. */
export function WebsiteSettings({ session, onRefresh }: WebsiteSettingsProps) {
  const { slug } = session.profile;
  const { modal } = useRouteParams();
  const { req, reload, send } = useWebsiteSettings({
    slug,
    async onLoad(settings, isFirst) {
      if (isFirst) return;
      await onRefresh();
      if (settings) revalidateWebsite(settings, slug);
    },
  });

  return (
    <SettingsLayout>
      <LoadingContent
        // What the member has open over the section, and writes in, outlasts a reload that fails.
        req={{ data: req.data, error: req.data && modal ? null : req.error, refresh: reload }}
        style={styles.content}
      >
        {({ settings }) => (
          <WebsiteSettingsContent onRefresh={reload} send={send} session={session} settings={settings} />
        )}
      </LoadingContent>
    </SettingsLayout>
  );
}

const styles = StyleSheet.create({ content: { minHeight: 200, paddingBottom: 60 } });
