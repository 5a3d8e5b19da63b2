import { StyleSheet, View } from 'react-native';

import { Headshot } from '@/features/people/headshot/Headshot';
import { useTheme } from '@/ui/theme/themes';

import type { CardSubject } from './cardSubject';
import { type Badge, getNotificationKind } from './notificationKinds';
import { WorkSquareThumbnail } from './WorkSquareThumbnail';

/** The photo, or who sent it, with a mark for what happened. */
export function NotificationPicture({ notification }: Pick<CardSubject, 'notification'>) {
  const { notificationType, work, fromProfile } = notification;
  const { badge } = getNotificationKind(notificationType);
  return (
    <View style={styles.picture}>
      {work ? (
        <WorkSquareThumbnail work={work} />
      ) : (
        <View style={styles.headshot}>
          <Headshot profile={fromProfile} size={50} />
        </View>
      )}
      {badge ? <KindBadge {...badge} /> : null}
    </View>
  );
}

function KindBadge({ color, icon: Icon, size = 11 }: Badge) {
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
