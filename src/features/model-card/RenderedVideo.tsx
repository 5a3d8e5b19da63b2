import { DIGITAL_RADIUS, DigitalFrame, type RenderedDigitalProps } from './DigitalFrame';
import { useDigitalPlayback } from './useDigitalPlayback';
import { VideoCard } from './VideoCard';

interface RenderedVideoProps extends RenderedDigitalProps {
  /** The page is the one in front. */
  readonly isActive: boolean;
  /** The viewer opened on this page. */
  readonly autoPlay: boolean;
}

export function RenderedVideo({ isActive, autoPlay, ...props }: RenderedVideoProps) {
  return (
    <DigitalFrame {...props}>
      <Player {...props} autoPlay={autoPlay} isActive={isActive} />
    </DigitalFrame>
  );
}

/** Mounted only while the film may be seen: uncovering it starts anew. */
function Player({ item, layoutWidth, layoutHeight, isActive, autoPlay }: RenderedVideoProps) {
  const { playing, run, onProgress } = useDigitalPlayback({ isActive, isStart: autoPlay });
  return (
    <VideoCard
      borderRadius={DIGITAL_RADIUS}
      height={layoutHeight}
      key={run}
      onProgress={onProgress}
      playing={playing}
      sourceUrl={item.sourceUrl}
      width={layoutWidth}
    />
  );
}
