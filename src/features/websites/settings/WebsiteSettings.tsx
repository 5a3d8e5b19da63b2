import { StyleSheet } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { SettingsLayout } from '@/ui/controls/settings/SettingsLayout';
import { LoadingContent } from '@/ui/loading/LoadingContent';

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
  const { req, reload } = useWebsiteSettings({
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
        req={{ data: req.data, error: req.data ? null : req.error, refresh: reload }}
        style={styles.content}
      >
        {({ settings }) => (
          <WebsiteSettingsContent
            error={req.error}
            onRefresh={reload}
            session={session}
            settings={settings}
          />
        )}
      </LoadingContent>
    </SettingsLayout>
  );
}

const styles = StyleSheet.create({ content: { minHeight: 200, paddingBottom: 60 } });
