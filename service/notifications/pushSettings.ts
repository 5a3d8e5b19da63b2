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
  readonly notificationType: string;
  enabled: boolean;
}

/** What each member wants to be told, by member id. */
export class PushSettings {
  private readonly byMember = new Map<number, PushSetting[]>();

  of(memberId: number): PushSetting[] {
    const known =
      this.byMember.get(memberId) ??
      TYPES.map((notificationType, index) => ({
        id: memberId * 100 + index,
        notificationType,
        enabled: true,
      }));
    this.byMember.set(memberId, known);
    return known;
  }
}

export const pushSettings = (_db: Db) => new PushSettings();
