import { Pressable, StyleSheet } from 'react-native';

import { Piece } from '@/core/Piece';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getPublicationCredit } from '@/domain/works/workCredits';
import { getLoveLabel } from '@/domain/works/workRules';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import { FadeIn } from '@/platform/FadeIn';
import { plainBox } from '@/platform/plainBox';
import { StillImage } from '@/platform/StillImage';

import heartOff from '../../../assets/icons/heartOff.png';
import heartOn from '../../../assets/icons/heartOn.png';
import { Heart } from './Heart';
import { useIsPassing } from './scrollPace';
import { SharedElement } from './SharedElement';
import type { WorkFeedItemProps } from './WorkFeedItem';

interface WorkFeedItemControlsProps extends WorkFeedItemProps {
  readonly sharedElPrefix: string;
  readonly fadeIn: boolean;
  /** The member has yet to uncover the picture. */
  readonly isCovered: boolean;
}

/** What stands on a tile's picture, and appears with it: the publication's logo, the heart, and what staff need. */
export function WorkFeedItemControls(props: WorkFeedItemControlsProps) {
  const { work, sharedElPrefix, fadeIn, isCovered, isModerator, onToggleLove } = props;
  const isPassing = useIsPassing(props.pace);
  const viewer = getViewerProfile(useSession());
  const publication =
    props.showPublicationCredit === false || isCovered
      ? undefined
      : getPublicationCredit(work.credits)?.creditedProfile;
  const canLove = onToggleLove && !work.isPrivate && !work.blockStatus && !isCovered;
  if (isPassing || (!publication?.logoUuid && !canLove && !isModerator)) return null;

  const controls = (
    <>
      {publication?.logoUuid ? (
        <SharedElement id={`${sharedElPrefix}${work.slug}-credits`}>
          <OrgLogo
            maxHeight={18}
            maxWidth={40}
            name={publication.fullName}
            style={styles.logo}
            uuid={publication.logoUuid}
          />
        </SharedElement>
      ) : null}
      {canLove ? (
        <SharedElement id={`${sharedElPrefix}${work.slug}-love`}>
          <Pressable
            accessibilityLabel={getLoveLabel(work, viewer?.id ?? null)}
            accessibilityRole="button"
            hitSlop={LOVE_SLOP}
            onPress={() => onToggleLove(work)}
            style={styles.love}
          >
            <LoveImage loved={Boolean(work.loved)} size={20} />
          </Pressable>
        </SharedElement>
      ) : null}
      {isModerator ? (
        <SharedElement id={`${sharedElPrefix}${work.slug}-mute`} style={styles.moderate}>
          <Piece
            view="WorkModeratorButton"
            collectionId={props.collectionId ?? null}
            iconSize={16}
            onRefreshWork={() => props.onRefreshWork?.(work.slug)}
            pressableProps={MODERATOR_PROPS}
            pressableSize={30}
            theme="dark"
            work={work}
          />
        </SharedElement>
      ) : null}
    </>
  );
  return fadeIn ? <FadeIn style={styles.layer}>{controls}</FadeIn> : controls;
}

/** Buttons in a tile's corner take their room from the tile, not from its neighbours. */
const LOVE_SLOP = { bottom: 14, left: 14 };
const MODERATOR_PROPS = { hitSlop: { top: 14, left: 14 } };

/** The small heart of a long list's tile: one picture for all, where each drawing would cost as much as a tile. */
function LoveImage({ size, loved }: { readonly size: number; readonly loved: boolean }) {
  return (
    <Heart
      loved={loved}
      off={<StillImage size={size} source={heartOff} />}
      on={<StillImage size={size} source={heartOn} />}
    />
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  logo: { position: 'absolute', bottom: 5, left: 5, pointerEvents: 'none' },
  love: {
    ...plainBox,
    position: 'absolute',
    top: 0,
    right: 0,
    width: 30,
    height: 30,
    padding: 5,
  },
  moderate: { position: 'absolute', right: 0, bottom: 3 },
});
