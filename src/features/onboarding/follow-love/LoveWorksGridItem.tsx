import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getLoveLabel } from '@/domain/works/workRules';
import type { WorkFeedItemComponentProps } from '@/features/feed/grid/WorkFeedItems';
import { LoveIcon } from '@/features/photos/LoveIcon';
import { WorkFeedItem } from '@/features/photos/WorkFeedItem';
import { IconButton } from '@/ui/controls/IconButton';

/** A work that is only there to be loved: it opens nothing, and its heart is easy to see and to hit. */
export const LoveWorksGridItem = memo(function LoveWorksGridItem(props: WorkFeedItemComponentProps) {
  const { work, onToggleLove } = props;
  const viewer = getViewerProfile(useSession());
  return (
    <>
      <WorkFeedItem {...props} getWorkDetailRoute={undefined} showLove={false} />
      {onToggleLove && !work.blockStatus ? (
        <IconButton
          bg="rgba(0, 0, 0, 0.4)"
          box={42}
          label={getLoveLabel(work, viewer?.id ?? null)}
          onPress={() => onToggleLove(work)}
          style={styles.heart}
        >
          <LoveIcon
            loved={Boolean(work.loved)}
            offColor="rgba(255, 255, 255, 0.53)"
            size={20}
            toScale={1.5}
          />
        </IconButton>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({ heart: { position: 'absolute', top: 5, right: 5 } });
