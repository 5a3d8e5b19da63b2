import { memo, type Ref, useImperativeHandle } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { canProfileFollow } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useMayOpen } from '@/navigation/useMayOpen';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useTheme } from '@/ui/theme/themes';
import { useIsTight } from '@/ui/theme/useTextScale';

import { type CardSubject, getCardSubject, type NotificationCardData } from './cardSubject';
import { type CardAction, type CardEffect, getNotificationKind } from './notificationKinds';
import { NotificationPicture } from './NotificationPicture';
import { NotificationText } from './NotificationText';

export interface NotificationCardHandle {
  readonly onPressCard: () => void;
}

interface CardHandlers {
  readonly onFollow?: (profileId: number) => void;
  readonly onShowLoveBack?: (work: Work, profiles: readonly Profile[], date: number) => void;
  readonly onShowProfileApproved?: (profile: Profile) => void;
}

interface NotificationCardProps extends CardHandlers {
  /** Whom it is for: the viewer, or a profile that they manage. */
  readonly toProfile: Profile;
  readonly viewer: Profile;
  readonly data: NotificationCardData;
  readonly followedFromProfile?: boolean | null;
  readonly followedRelatedProfile?: boolean | null;
  readonly showAction?: boolean;
  readonly ref?: Ref<NotificationCardHandle>;
}

/** One notification, or several that tell the same. */
export const NotificationCard = memo(function NotificationCard(props: NotificationCardProps) {
  const { toProfile, viewer, data, followedFromProfile, followedRelatedProfile, showAction, ref } = props;
  if (!['group', 'notification', 'notificationPushData'].includes(data.type)) {
    throw new InvariantError(`Unsupported notification data type: ${data.type}`);
  }
  const subject = getCardSubject(data, {
    toProfile,
    viewer,
    isSenderFollowed: followedFromProfile ?? false,
    isRelatedFollowed: followedRelatedProfile ?? false,
  });
  const kind = getNotificationKind(subject.notification.notificationType);
  const leads = useMayOpen(kind.press === 'target' || kind.press === 'photo' ? kind.target(subject) : null);
  const action = showAction === false || !leads ? null : kind.action?.(subject);
  const press = useCardPress(subject, props);
  const pressCard = () => {
    if (leads) press(kind.press);
  };
  const isTight = useIsTight(BESIDE_UP_TO);
  useImperativeHandle(ref, () => ({ onPressCard: pressCard }));

  return (
    <View>
      <Pressable
        accessibilityRole={leads ? 'button' : undefined}
        disabled={!leads}
        onPress={pressCard}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <NotificationPicture notification={subject.notification} />
        <View style={[styles.text, action && !isTight && styles.besideAction]}>
          <NotificationText subject={subject} />
        </View>
      </Pressable>
      {action ? (
        <ActionButton
          action={action}
          name={subject.notification.fromProfile.fullName}
          onPress={() => press(action.effect)}
        />
      ) : null}
    </View>
  );
});

/** In letters above this size, the button stands below the text. */
const BESIDE_UP_TO = 1.2;

interface ActionButtonProps {
  readonly action: CardAction;
  /** Whom the notification is from: a list holds many buttons of the same words. */
  readonly name: string;
  readonly onPress: () => void;
}

function ActionButton({ action, name, onPress }: ActionButtonProps) {
  const { colors } = useTheme();
  const isTight = useIsTight(BESIDE_UP_TO);
  const { style } = action;
  const label = t(action.label);
  return (
    <View style={isTight ? styles.actionBelow : styles.action}>
      <SimpleButton
        accessibilityLabel={`${label}: ${name}`}
        bg={style === 'outline' ? colors.bg : undefined}
        height={30}
        onPress={onPress}
        style={style}
        textSize={13}
      >
        {label}
      </SimpleButton>
    </View>
  );
}

function useCardPress(
  subject: CardSubject,
  { onFollow, onShowLoveBack, onShowProfileApproved }: CardHandlers,
) {
  const router = useRouter();
  const { notification, senders, toProfile, path, submissionId } = subject;
  const { notificationType, work, dateCreated, appPath, fromProfile } = notification;

  const openTarget = () => {
    const route = getNotificationKind(notificationType).target(subject);
    if (route) router.navigate(route);
    else if (typeof path === 'string') navigateToPath(path);
  };
  const openPath = (ownPath: unknown) => {
    if (typeof ownPath === 'string' && ownPath) navigateToPath(ownPath);
    else openTarget();
  };

  const openPhoto = () => {
    if (work || submissionId || path) openTarget();
  };

  return (effect: CardEffect): void => {
    switch (effect) {
      case 'target':
        return openTarget();
      case 'photo':
        return openPhoto();
      case 'path':
        return openPath(appPath);
      case 'newsPath':
        return openPath(path || appPath);
      case 'sender':
        return router.navigate(getProfileRoute(fromProfile.slug));
      case 'loves':
        return work?.credits && dateCreated && onShowLoveBack
          ? onShowLoveBack(work, senders, dateCreated)
          : openPhoto();
      case 'celebration':
        return onShowProfileApproved && canProfileFollow(toProfile)
          ? onShowProfileApproved(toProfile)
          : openTarget();
      default:
        return effect.follow === null ? undefined : onFollow?.(effect.follow);
    }
  };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 10, paddingHorizontal: 15 },
  pressed: { opacity: 0.7 },
  text: { flex: 1, minHeight: 50, paddingLeft: 10, justifyContent: 'center' },
  besideAction: { paddingRight: 112 },
  action: { position: 'absolute', top: 10, right: 15, width: 100 },
  actionBelow: { alignSelf: 'flex-start', minWidth: 130, marginLeft: 75, marginBottom: 10 },
});
