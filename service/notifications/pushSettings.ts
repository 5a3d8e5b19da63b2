import type { Db } from '../db';

const TYPES = [
  'credit',
  'suggested_credit',
  'love',
  'comment',
  'follower',
  'message',
  'job_post_activity',
  'broadcast_message',
] as const;

export interface PushSetting {
  readonly id: number;
  /** Only where it is about an organisation that the member speaks for. */
  readonly repId?: number;
  readonly notificationType: string;
  enabled: boolean;
}

/** What members want to be told, about themselves and about each organisation that they speak for. */
export class PushSettings {
  private readonly byOwner = new Map<string, PushSetting[]>();

  ofMember(memberId: number): PushSetting[] {
    return this.getOrMake(`member/${memberId}`, memberId * 100);
  }

  ofRep(repId: number): PushSetting[] {
    return this.getOrMake(`rep/${repId}`, repId * 100, repId);
  }

  private getOrMake(owner: string, firstId: number, repId?: number): PushSetting[] {
    const known =
      this.byOwner.get(owner) ??
      TYPES.map((notificationType, index) => ({
        id: firstId + index,
        ...(repId !== undefined && { repId }),
        notificationType,
        enabled: true,
      }));
    this.byOwner.set(owner, known);
    return known;
  }
}

export const pushSettings = (_db: Db) => new PushSettings();
