import { useEffect, useRef, useState } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { formatWorkTitle } from '@/domain/works/workRules';
import { EditWorkModal } from '@/features/add-work/EditWorkModal';
import { impact } from '@/platform/haptics';
import { IconButton } from '@/ui/controls/IconButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ModeratorIcon } from '@/ui/icons/ModeratorIcon';
import { MutedOnIcon } from '@/ui/icons/MutedOnIcon';
import { palette } from '@/ui/theme/palette';
import { type ThemeType, useTheme } from '@/ui/theme/themes';

import { WorkFeedInfoModal } from './WorkFeedInfoModal';
import { WorkModeratorMenuModal } from './WorkModeratorMenuModal';

interface WorkModeratorButtonProps {
  readonly work: Work;
  /** The list that the work is shown in. */
  readonly collectionId: string | null;
  readonly iconSize: number;
  readonly pressableSize: number;
  /** "dark" over a photo. */
  readonly theme: ThemeType;
  readonly offColor?: string;
  readonly pressableProps?: Omit<PressableProps, 'children' | 'onPress' | 'style'>;
  /** Changes the square press area. */
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly onRefreshWork: () => void;
}

/** Closes the menu that is open, of all buttons. */
let closeOpenMenu: (() => void) | null = null;

/** For staff: shows whether a work is muted, and opens what they can do about it. */
export function WorkModeratorButton(props: WorkModeratorButtonProps) {
  const { work, collectionId, iconSize, pressableSize, theme, offColor, pressableProps, containerStyle } =
    props;
  const viewer = getViewerProfile(useSession());
  const triggerRef = useRef<View>(null);
  const [isOpen, , open, close] = useToggleState(false);
  const [isGenreMuted, setIsGenreMuted] = useState(false);
  const [isEditing, , edit, endEditing] = useToggleState(false);
  const [hasFeedInfo, , showFeedInfo, hideFeedInfo] = useToggleState(false);
  const { colors } = useTheme();

  useEffect(() => {
    if (!isOpen) return undefined;
    closeOpenMenu = close;
    return () => {
      if (closeOpenMenu === close) closeOpenMenu = null;
    };
  }, [isOpen, close]);

  const press = () => {
    if (isOpen) {
      close();
      return;
    }
    closeOpenMenu?.();
    impact();
    open();
  };

  return (
    <>
      <IconButton
        {...pressableProps}
        aria-expanded={isOpen}
        box={pressableSize}
        label={`${t('moderate')}: ${formatWorkTitle(work, viewer?.id ?? null)}`}
        onPress={press}
        ref={triggerRef}
        style={containerStyle}
        {...(work.muted || isGenreMuted
          ? {
              icon: MutedOnIcon,
              color: work.muted ? palette.pink[500] : colors.fg,
              size: iconSize + 4,
            }
          : {
              icon: ModeratorIcon,
              color: offColor ?? (theme === 'dark' ? '#ffffff44' : '#00000044'),
              size: iconSize,
            })}
      />
      {isOpen ? (
        <WorkModeratorMenuModal
          collectionId={collectionId}
          onCatMuteUpdated={setIsGenreMuted}
          onClose={close}
          onEdit={edit}
          onFeedInfo={showFeedInfo}
          triggerViewRef={triggerRef}
          work={work}
        />
      ) : null}
      {isEditing ? <EditWorkModal onClose={endEditing} workSlug={work.slug} /> : null}
      {hasFeedInfo ? (
        <WorkFeedInfoModal onClose={hideFeedInfo} onRefreshWork={props.onRefreshWork} work={work} />
      ) : null}
    </>
  );
}
