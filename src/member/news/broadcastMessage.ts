import type { BroadcastMessageDisplayType } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileSearchParams } from '@/domain/profile/profileSearchParams';

/** A message of the staff to chosen members, or one that the device makes for its member. */
export interface BroadcastMessage {
  /** Below 0 for one made on the device. */
  readonly id: number;
  readonly displayType: BroadcastMessageDisplayType;
  /** May hold placeholders such as {{firstName}}, like the body. */
  readonly title: string;
  readonly body: string | null;
  readonly status: string;
  /** The fields of the display type. */
  readonly data: Readonly<Record<string, unknown>> | null;
  readonly fromProfile: Profile | null;
  readonly fromProfileId: number;
  readonly targetProfileSearchParams: ProfileSearchParams | null;
  /** Whether each member gets a notification as well; the device shows the others as notifications by itself. */
  readonly createNotifications: boolean;
  readonly sendPushNotifications: boolean;
  readonly dateExpires: number | null;
  readonly dateNotificationsProcessed: number | null;
  readonly countNotificationsCreated: number | null;
  readonly countPushNotifications: number | null;
  readonly dateActivated: number | null;
  readonly dateCreated: number;
  readonly createdBy: number;
  readonly dateUpdated: number | null;
  readonly updatedBy: number | null;
  readonly dismissTimeoutMs: number | null;
}

export function isLocalBroadcastId(id: number): boolean {
  return id < 0;
}
