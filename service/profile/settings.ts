import type { HiringPreferences } from '@/features/profile/profile';

import type { Db } from '../db';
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
  hiringPreferences: HiringPreferences | null;
  offerings: readonly ServiceOffering[];
}

export class AllSettings {
  private readonly byMember = new Map<number, MemberSettings>();

  of({ id, profile }: Member): MemberSettings {
    const known =
      this.byMember.get(id) ?? createSettings(profile.defaultSpecialtyName, profile.securityLevel);
    this.byMember.set(id, known);
    return known;
  }
}

function createSettings(trade: string, securityLevel: number): MemberSettings {
  if (securityLevel < 30) return { goals: [], hiringPreferences: null, offerings: [] };
  const description =
    trade === 'Model' ? 'Editorial and e-commerce, half or full days.' : 'Editorials, lookbooks, portraits.';
  const rate = { rateType: 'daily', currencyMajorPart: 600, currencyCode: 'EUR' };
  return {
    goals: ['buildPortfolio'],
    hiringPreferences: null,
    offerings: [{ isPaid: true, description, ...rate }],
  };
}

export const memberSettings = (_db: Db) => new AllSettings();
