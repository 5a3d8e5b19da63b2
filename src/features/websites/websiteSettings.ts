/** A profile's website and its page of links; none until one of them was switched on. */
export interface WebsiteSettingsRecord {
  readonly id: number;
  readonly enabled: boolean;
  /** A website on the legacy template has no page of links, whatever this says. */
  readonly bioLinksEnabled: boolean;
  readonly template: 'minimalist' | 'bold' | 'elegant' | 'legacy';
  readonly color1: string;
  readonly gridSize?: 'compact' | 'standard' | 'jumbo';
  readonly workSort?: 'hot' | 'new' | 'top' | 'custom';
  readonly workUploaderOnly?: boolean;
  readonly googleAnalyticsId: string | null;
  readonly plausibleAnalyticsId: string | null;
  readonly bookingLabel: string | null;
  readonly logoUrl: string | null;
  readonly showPelgraBranding: boolean;
  /** Without "www." */
  readonly domainName: string | null;
  /** "active" once the domain serves the pages. */
  readonly domainNameStatus: string;
}

/** An entry of the page of links. */
export interface WebsiteLink {
  /** Below zero until the service has it. */
  readonly id: number;
  /** -1 until the service has it. */
  readonly websiteId: number;
  readonly title: string;
  readonly url: string;
  readonly description: string | null;
  readonly emoji: string | null;
  /** "website" marks the link to the member's own website. */
  readonly icon: string | null;
  readonly sortOrder: number;
  readonly enabled: boolean;
  readonly dateCreated: number | string;
}
