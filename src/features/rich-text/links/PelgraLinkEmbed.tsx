import type { ReactNode } from 'react';

import { DarkTheme } from '@/ui/theme/themes';

import { DownloadAppLinkEmbed, IndustrySurveyEmbed } from './embeds/BannerLinkEmbeds';
import { CallForWorkLinkEmbed } from './embeds/CallForWorkLinkEmbed';
import { ContactLinkEmbed } from './embeds/ContactLinkEmbed';
import { ExternalLinkEmbed } from './embeds/ExternalLinkEmbed';
import { ProfileLinkEmbed } from './embeds/ProfileLinkEmbed';
import { WebsiteLinkEmbed } from './embeds/WebsiteLinkEmbed';
import { WorkLinkEmbed } from './embeds/WorkLinkEmbed';
import { getEmbedTarget } from './pelgraAddresses';

/** The card of a link into the service. It looks the same in every theme. */
export function PelgraLinkEmbed({ url }: { readonly url: string }) {
  return <DarkTheme>{getCard(url)}</DarkTheme>;
}

function getCard(url: string): ReactNode {
  const target = getEmbedTarget(url);
  switch (target?.type) {
    case 'work':
      return <WorkLinkEmbed slug={target.slug} />;
    case 'profile':
      return <ProfileLinkEmbed slug={target.slug} />;
    case 'callForWork':
      return <CallForWorkLinkEmbed catSlug={target.catSlug} orgSlug={target.orgSlug} />;
    case 'contact':
      return <ContactLinkEmbed subject={target.subject} />;
    case 'downloadApp':
      return <DownloadAppLinkEmbed />;
    case 'industrySurvey':
      return <IndustrySurveyEmbed />;
    case 'website':
      return <WebsiteLinkEmbed />;
    default:
      return <ExternalLinkEmbed url={url} />;
  }
}
