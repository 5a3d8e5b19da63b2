import type { EmailSetting } from '@/domain/profile/profile';

import type { Db } from '../db';

type FirstInterval = readonly [notificationType: string, intervalType: EmailSetting['intervalType']];

const FIRST_SETTINGS: readonly FirstInterval[] = [
  ['comment', 'immediately'],
  ['love', 'daily'],
  ['work_comment_mention', 'immediately'],
  ['credit', 'immediately'],
  ['message', 'immediately'],
  ['suggested_credit', 'daily'],
  ['follower', 'weekly'],
  ['marketing', 'always'],
  ['job_post_activity', 'immediately'],
  ['connection_job_posts', 'always'],
  ['submission', 'always'],
  ['people_you_may_know', 'weekly'],
  ['agency_roster', 'immediately'],
  ['new_business', 'weekly'],
];

/** How often members want to hear of each thing by e-mail. */
export class EmailSettings {
  private readonly byMember = new Map<number, EmailSetting[]>();

  of(memberId: number): readonly EmailSetting[] {
    const known =
      this.byMember.get(memberId) ??
      FIRST_SETTINGS.map(([notificationType, intervalType], index) => ({
        id: memberId * 100 + index,
        notificationType,
        intervalType,
      }));
    this.byMember.set(memberId, known);
    return known;
  }

  change(memberId: number, settingId: number, intervalType: EmailSetting['intervalType']) {
    const changed = this.of(memberId).map((setting) =>
      setting.id === settingId ? { ...setting, intervalType } : setting,
    );
    this.byMember.set(memberId, changed);
  }
}

export const emailSettings = (_db: Db) => new EmailSettings();
