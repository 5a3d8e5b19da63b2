import type { Db } from '../db';
import { random } from '../random';
import type { Member } from './members';

export interface ServiceOffering {
  readonly isPaid: boolean;
  readonly description: string | null;
  readonly rateType: string | null;
  readonly currencyMajorPart: number | null;
  readonly currencyCode: string | null;
}

/** What only a member's own settings screens read. */
export interface MemberSettings {
  goals: readonly string[];
  offerings: readonly ServiceOffering[];
}

export class AllSettings {
  private readonly byMember = new Map<number, MemberSettings>();

  of(member: Member): MemberSettings {
    const known = this.byMember.get(member.id) ?? createSettings(member);
    this.byMember.set(member.id, known);
    return known;
  }
}

const OFFERS: Readonly<Record<string, string>> = {
  Photographer: 'Editorials, lookbooks, portraits.',
  Model: 'Editorial and e-commerce, half or full days.',
  'Makeup Artist': 'Editorial, beauty and shows, with my own kit.',
  'Hair Stylist': 'Session hair, wigs included.',
  'Wardrobe Stylist': 'Pulls, fittings and returns, all in one rate.',
  Retoucher: 'Skin, colour and print files, per picture.',
};
const CURRENCIES: Readonly<Record<string, string>> = { US: 'USD', GB: 'GBP' };

function createSettings({ id, profile, detail }: Member): MemberSettings {
  if (profile.securityLevel < 30) return { goals: [], offerings: [] };
  if (profile.profileType === 'organization') {
    return { goals: profile.organizationAccountType === 'agency' ? ['scoutTalent'] : [], offerings: [] };
  }
  const offering = {
    isPaid: true,
    description: OFFERS[profile.defaultSpecialtyName] ?? 'Editorials and campaigns.',
    rateType: 'daily',
    currencyMajorPart: random('rate', id).whole(6, 20) * 50,
    currencyCode: CURRENCIES[detail.city?.country ?? ''] ?? 'EUR',
  };
  return { goals: ['buildPortfolio'], offerings: [offering] };
}

export const memberSettings = (_db: Db) => new AllSettings();
