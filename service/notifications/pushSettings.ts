import type { Db } from '../db';
import type { Member } from '../profile/members';
import { isStaff } from '../session/speaker';

const TYPES = [
  'credit',
  'suggested_credit',
  'love',
  'comment',
  'work_comment_mention',
  'follower',
  'message',
  'job_post_activity',
  'connection_job_posts',
  'submission',
  'marketing',
  'people_you_may_know',
  'agency_roster',
  'new_business',
] as const;

/** What only our team has to do with. */
const STAFF_TYPES = ['profile_review', 'job_post_under_review_admin'] as const;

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

  ofMember(member: Member): PushSetting[] {
    const types = isStaff(member) ? [...TYPES, ...STAFF_TYPES] : TYPES;
    return this.getOrMake(`member/${member.id}`, types, member.id * 100);
  }

  ofRep(repId: number): PushSetting[] {
    return this.getOrMake(`rep/${repId}`, TYPES, repId * 100, repId);
  }

  private getOrMake(owner: string, types: readonly string[], firstId: number, repId?: number): PushSetting[] {
    const known =
      this.byOwner.get(owner) ??
      types.map((notificationType, index) => ({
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
