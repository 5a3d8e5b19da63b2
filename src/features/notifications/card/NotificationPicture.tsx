import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Headshot } from '@/features/profile/headshot/Headshot';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { CommentFilledIcon } from '@/ui/icons/CommentFilledIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { InboxActiveIcon } from '@/ui/icons/InboxActiveIcon';
import { JobApplicationIcon } from '@/ui/icons/JobApplicationIcon';
import { LoveFilledIcon } from '@/ui/icons/LoveFilledIcon';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import type { ThemeColors } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

import type { CardSubject } from './cardSubject';
import { WorkSquareThumbnail } from './WorkSquareThumbnail';

interface Badge {
  readonly color: keyof ThemeColors;
  readonly icon: ComponentType<IconProps>;
  readonly size?: number;
}

const credit: Badge = { color: 'notificationCreditIcon', icon: PlusThinIcon, size: 9 };
const person: Badge = { color: 'notificationFollowIcon', icon: ProfileIcon };

const BADGES: Readonly<Partial<Record<string, Badge>>> = {
  comment: { color: 'notificationCommentIcon', icon: CommentFilledIcon },
  love: { color: 'notificationLoveIcon', icon: LoveFilledIcon },
  credit,
  upload: credit,
  suggested_credit: credit,
  agency_roster: credit,
  follower: person,
  people_you_may_know: person,
  new_business: person,
  message: { color: 'notificationMessageIcon', icon: InboxActiveIcon },
  profile_approved: { color: 'profileApproved', icon: CheckThinIcon },
  job_post_activity: { color: 'successText', icon: JobApplicationIcon },
};

/** The photo, or who sent it, with a mark for what happened. */
export function NotificationPicture({ notification }: Pick<CardSubject, 'notification'>) {
  const { notificationType, work, fromProfile } = notification;
  return (
    <View style={styles.picture}>
      {work ? (
        <WorkSquareThumbnail work={work} />
      ) : (
        <View style={styles.headshot}>
          <Headshot profile={fromProfile} size={50} />
        </View>
      )}
      {Object.hasOwn(BADGES, notificationType) ? <TypeBadge {...BADGES[notificationType]!} /> : null}
    </View>
  );
}

function TypeBadge({ color, icon: Icon, size = 11 }: Badge) {
  const { colors } = useTheme();
  return (
    <View style={[styles.badge, { backgroundColor: colors[color] }]}>
      <Icon color={colors.invertedFg} size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  headshot: {
    width: 46,
    height: 46,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  badge: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
