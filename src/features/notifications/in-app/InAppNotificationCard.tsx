import { NavigationContext } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { NotificationMessage } from '@/core/push/inAppNotifications';
import { isNotificationPushData } from '@/core/push/pushNotifications';
import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import { getPlainTextComment } from '@/features/rich-text/mentions/mentionMarkup';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { announce } from '@/platform/announce';
import { InertView } from '@/platform/InertView';
import { PassingNotice } from '@/ui/dialogs/PassingNotice';
import { getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { NotificationNews } from '../card/cardSubject';
import { NotificationCard, type NotificationCardHandle } from '../card/NotificationCard';

interface InAppNotificationCardProps {
  readonly viewerSession: LoggedInSession;
  readonly notification: NotificationMessage;
  /** Called once the card has gone. */
  readonly onRemove: (identifier: string) => void;
}

const DURATION = 6000;

/** News that came while the member looked at something else. */
export function InAppNotificationCard(props: InAppNotificationCardProps) {
  const { viewerSession, notification, onRemove } = props;
  const { identifier, content } = notification.request;
  const { colors } = useTheme();
  const cardRef = useRef<NotificationCardHandle>(null);
  const { path } = content.data;
  const body = content.body && getPlainTextComment(content.body);
  const says = body ?? content.title ?? undefined;
  useEffect(() => announce(says ?? ''), [says]);

  const open = () => {
    if (cardRef.current) cardRef.current.onPressCard();
    else if (typeof path === 'string') navigateToPath(path);
  };
  // The cards lie over the screens, where no navigator reaches them.
  return (
    <NavigationContext value={navigationRef.current as never}>
      <PassingNotice duration={DURATION} onRemove={() => onRemove(identifier)} style={styles.place}>
        {(hide) =>
          path ? (
            <Pressable
              accessibilityLabel={says}
              accessibilityRole="button"
              onPress={() => {
                hide();
                open();
              }}
              style={[styles.card, { backgroundColor: colors.bg, borderColor: colors.divider }]}
            >
              <InertView inert>
                {isNotificationPushData(content.data) ? (
                  <NotificationCard
                    data={{
                      type: 'notificationPushData',
                      notification: content.data as unknown as NotificationNews,
                      body,
                    }}
                    followedFromProfile={readFlag(content.data.fromProfile.followed)}
                    ref={cardRef}
                    showAction={false}
                    toProfile={getRecipient(viewerSession, content.data.toProfileId)}
                    viewer={viewerSession.profile}
                  />
                ) : (
                  <View style={styles.texts}>
                    {content.title ? (
                      <Text lineHeight={1.3} size={14} weight={600}>
                        {content.title}
                      </Text>
                    ) : null}
                    {body ? (
                      <Text lineHeight={1.3} size={14} weight={500}>
                        {body}
                      </Text>
                    ) : null}
                  </View>
                )}
              </InertView>
            </Pressable>
          ) : null
        }
      </PassingNotice>
    </NavigationContext>
  );
}

/** The member, or a profile that they manage. */
function getRecipient({ profile, detail }: LoggedInSession, id: number): Profile {
  const managed = detail.managedReps?.find(({ managedProfile }) => managedProfile.id === id);
  return profile.id !== id && managed ? managed.managedProfile : profile;
}

const readFlag = (value: unknown) => (typeof value === 'boolean' ? value : null);

const styles = StyleSheet.create({
  place: { width: '100%', maxWidth: 400, marginBottom: 2 },
  card: {
    minHeight: 48,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    boxShadow: [{ offsetX: 0, offsetY: 8, blurRadius: 15, color: getTransparentColor('#000000', 40) }],
  },
  texts: { padding: 12 },
});
