import type { WebsiteLink, WebsiteSettingsRecord } from '@/features/websites/websiteSettings';
import { DEFAULT_TEMPLATE_SETTINGS, TEMPLATE_COLORS } from '@/features/websites/websiteTemplateSettings';

import type { Db } from '../db';
import type { Member } from '../profile/members';
import { random } from '../random';

/** Whether the pages are on stands in the member's own record, where everybody reads it. */
export type WebsiteLook = Omit<WebsiteSettingsRecord, 'id' | 'enabled' | 'bioLinksEnabled'>;

export interface Website {
  readonly id: number;
  readonly member: Member;
  look: WebsiteLook;
  links: readonly WebsiteLink[];
  /** Those that the member picked, in their order. */
  workIds: readonly number[];
}

export class Websites {
  private readonly kept = new Map<number, Website>();

  /** None for a member who never had a page switched on. */
  of(member: Member): Website | null {
    const { websiteEnabled, bioLinksEnabled } = member.detail;
    return websiteEnabled || bioLinksEnabled ? this.open(member) : (this.kept.get(member.id) ?? null);
  }

  byId(id: number): Website | null {
    return [...this.kept.values()].find((website) => website.id === id) ?? null;
  }

  open(member: Member): Website {
    const known = this.kept.get(member.id);
    if (known) return known;
    const website = createWebsite(member);
    this.kept.set(member.id, website);
    return website;
  }

  /** What a member's first website would be. */
  imagine(member: Member): Website {
    return createWebsite(member);
  }
}

export const websites = (_db: Db) => new Websites();

function createWebsite(member: Member): Website {
  const id = 40_000 + member.id;
  const hadOne = member.detail.websiteEnabled || member.detail.bioLinksEnabled;
  return {
    id,
    member,
    look: {
      ...DEFAULT_TEMPLATE_SETTINGS,
      ...(hadOne && createEarlierLook(member)),
      domainName: member.detail.websiteDomain ?? null,
      domainNameStatus: member.detail.websiteDomain ? 'active' : 'none',
    },
    links: hadOne ? createLinks(id, member) : [],
    workIds: [],
  };
}

/** Who has had a website for long may still have it as it looked then. */
function createEarlierLook({ id }: Member): Partial<WebsiteLook> {
  const r = random('website', id);
  const template = r.pick(['legacy', 'minimalist', 'bold', 'elegant', 'elegant'] as const);
  return {
    template,
    color1: r.pick(TEMPLATE_COLORS[template]).color,
    gridSize: r.pick(['compact', 'standard', 'jumbo']),
    workSort: r.pick(['hot', 'new', 'top']),
  };
}

/** What a page of links may begin with. */
export function createLinks(websiteId: number, { id, profile, detail }: Member): WebsiteLink[] {
  const name = profile.fullName.split(' ')[0];
  const entries = [
    { title: 'My portfolio', url: `https://www.pelgra.com/${profile.slug}`, emoji: '📷' },
    profile.instagramUrl && { title: 'Instagram', url: profile.instagramUrl, emoji: null },
    detail.contact?.website && {
      title: `Prints and books by ${name}`,
      url: `${detail.contact.website}/shop`,
      description: 'Signed and numbered',
      emoji: '🖼️',
    },
  ].filter((entry) => !!entry);
  return entries.map((entry, index) => ({
    description: null,
    ...entry,
    id: id * 100 + index + 1,
    websiteId,
    icon: null,
    sortOrder: index,
    enabled: true,
    dateCreated: profile.joinDate ?? 0,
  }));
}
