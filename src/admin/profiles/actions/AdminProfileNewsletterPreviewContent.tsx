import { useState } from 'react';
import { View } from 'react-native';

import { config } from '@/core/settings/config';
import type { ProfileSlug } from '@/domain/profile/profile';
import { WebPage } from '@/platform/WebPage';
import { decideOnAddress, getSiteStartUrl } from '@/ui/navigation/siteAddresses';

interface AdminProfileNewsletterPreviewContentProps extends ProfileSlug {
  /** Shows where the values go in place of the values. */
  readonly usePlaceholderParams: boolean;
}

/** The mail itself, as the web app draws it. */
export function AdminProfileNewsletterPreviewContent(props: AdminProfileNewsletterPreviewContentProps) {
  const { slug, usePlaceholderParams } = props;
  const [height, setHeight] = useState(400);
  const page = {
    baseUrl: config.appUrl,
    initialPath: `/admin/newsletter-preview/${slug}${usePlaceholderParams ? '?usePlaceholderParams=true' : ''}`,
  };
  return (
    <View style={{ height }}>
      <WebPage
        mayLoad={(url) => decideOnAddress(url, page).type === 'load'}
        onHeight={setHeight}
        url={getSiteStartUrl(page)}
      />
    </View>
  );
}
