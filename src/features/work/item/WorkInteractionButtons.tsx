import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Piece } from '@/core/Piece';
import { getViewerProfile, isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { getWorkCommentCount } from '@/domain/works/workRules';
import { getWorkLocks, getWorkSecurityInfoText } from '@/domain/works/workSecurity';
import { LoveIcon } from '@/features/photos/LoveIcon';
import { InertView } from '@/platform/InertView';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { CommentOutlineIcon } from '@/ui/icons/CommentOutlineIcon';
import { EditLockedIcon } from '@/ui/icons/EditLockedIcon';
import { PrivateIcon } from '@/ui/icons/PrivateIcon';
import { ShareOutlineIcon } from '@/ui/icons/ShareOutlineIcon';
import { LEGIBLE_TEXT } from '@/ui/theme/legible';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { WorkSecurityInfo } from './WorkSecurityInfo';

const ICON_SIZE = 38;

interface WorkInteractionButtonsProps {
  /** Without it only the moderator's button takes presses. */
  readonly enabled: boolean;
  readonly work: Work;
  readonly collectionId: string | null;
  readonly showSecurityInfo: boolean;
  readonly isModerator: boolean;
  readonly onToggleLove: () => void;
  readonly onShowLoves: () => void;
  readonly onShowComments: () => void;
  readonly onShare: () => void;
  readonly onRefreshWork: () => void;
}

/** The column of buttons over a work in full. */
export const WorkInteractionButtons = memo(function WorkInteractionButtons(
  props: WorkInteractionButtonsProps,
) {
  const { enabled, work, collectionId, showSecurityInfo, isModerator } = props;
  const color = darkColors.fg;
  const viewerProfileId = getViewerProfile(useSession())?.id;
  const commentCount = getWorkCommentCount(work, { includeCaption: true, viewerProfileId });

  return (
    <View style={styles.column}>
      <InertView inert={!enabled}>
        {showSecurityInfo ? <SecurityButton work={work} /> : null}
        {work.isPrivate ? null : (
          <>
            <CountButton
              count={work.loveCount}
              gap={1}
              label={t(work.loved ? 'unlove' : 'love')}
              onLongPress={props.onShowLoves}
              onPress={props.onToggleLove}
            >
              <LoveIcon loved={Boolean(work.loved)} size={ICON_SIZE} />
            </CountButton>
            <CountButton count={commentCount} label={t('showComments')} onPress={props.onShowComments}>
              <CommentOutlineIcon color={color} size={ICON_SIZE} />
            </CountButton>
          </>
        )}
        <CountButton count={work.shareCount} height={71} label={t('share')} onPress={props.onShare}>
          <ShareOutlineIcon color={color} size={ICON_SIZE} />
        </CountButton>
      </InertView>
      {isModerator ? (
        <View style={styles.moderator}>
          <Piece
            view="WorkModeratorButton"
            collectionId={collectionId}
            iconSize={20}
            offColor={enabled ? darkColors.fgTranslucent : color}
            onRefreshWork={props.onRefreshWork}
            pressableSize={30}
            theme="dark"
            work={work}
          />
        </View>
      ) : null}
    </View>
  );
});

function SecurityButton({ work }: { readonly work: Work }) {
  const label = getWorkSecurityInfoText(work) ?? '';
  const session = useSession();
  const explain = () => {
    if (isLoggedIn(session)) void showAlertDialog({ message: <WorkSecurityInfo work={work} /> });
  };
  return (
    <ColumnButton accessibilityLabel={label} onPress={explain} text={label}>
      {getWorkLocks(work).length > 0 ? (
        <EditLockedIcon color={darkColors.fg} size={ICON_SIZE} />
      ) : (
        <PrivateIcon color={darkColors.fg} size={36} />
      )}
    </ColumnButton>
  );
}

interface CountButtonProps extends Omit<ColumnButtonProps, 'accessibilityLabel' | 'text'> {
  readonly label: string;
  readonly count: number | undefined;
}

function CountButton({ label, count, ...buttonProps }: CountButtonProps) {
  const text = count ? formatCount(count) : '';
  return (
    <ColumnButton {...buttonProps} accessibilityLabel={text ? `${label}, ${text}` : label} text={text} />
  );
}

interface ColumnButtonProps {
  readonly accessibilityLabel: string;
  /** Below the icon. Without a text, a blank keeps the height. */
  readonly text: string;
  /** Between the icon and the text. */
  readonly gap?: number;
  readonly height?: number;
  readonly onPress: () => void;
  readonly onLongPress?: () => void;
  readonly children?: ReactNode;
}

function ColumnButton({ text, gap = 3, height = 74, children, ...pressableProps }: ColumnButtonProps) {
  return (
    <Pressable
      {...pressableProps}
      accessibilityRole="button"
      style={({ pressed }) => [styles.button, { height, gap }, pressed && styles.pressed]}
    >
      {children}
      <Text center color={darkColors.fg} numberOfLines={1} size={12} style={LEGIBLE_TEXT} weight={500}>
        {text || ' '}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  column: { pointerEvents: 'box-none' },
  button: { width: 64, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  moderator: { alignItems: 'center', marginTop: 10 },
});
