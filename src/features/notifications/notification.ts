import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';

export type NotificationType =
  | 'credit'
  | 'upload'
  | 'suggested_credit'
  | 'love'
  | 'comment'
  | 'work_comment_mention'
  | 'follower'
  | 'people_you_may_know'
  | 'new_business'
  | 'agency_roster'
  | 'message'
  | 'profile_approved'
  | 'profile_rejected'
  | 'broadcast_message'
  | 'job_post_activity';

/** What happened to a member. It counts as unseen while it is newer than the profile's last look at its activity. */
export interface Notification {
  /** Below 0 for one made on the device from a broadcast. */
  readonly id: number;
  readonly notificationType: NotificationType;
  /** Which activity, for "job_post_activity". */
  readonly notificationSubType?: string;
  readonly fromProfile: Profile;
  readonly work?: Work;
  /** A comment's text, or a broadcast's title. */
  readonly note?: string;
  readonly contentType?: string;
  readonly contentData?: Readonly<Record<string, unknown>>;
  readonly contentId?: number;
  readonly dateCreated: number;
  /** A path of the app that the card opens in place of its own target. */
  readonly appPath?: string | null;
  readonly toProfile?: Profile;
}
