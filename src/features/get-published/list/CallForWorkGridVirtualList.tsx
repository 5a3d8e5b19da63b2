import { NoResults } from '@/ui/lists/NoResults';
import { VirtualListBlocks } from '@/ui/scrolling/VirtualListBlocks';
import { useTheme } from '@/ui/theme/themes';

import { CallForWorkGridList, type CallForWorkGridListProps } from './CallForWorkGridList';
import { getCallFormWorkGridListInfo } from './callGrid';

interface CallForWorkGridVirtualListProps extends CallForWorkGridListProps {
  readonly id: string;
  /** Asks for more calls. */
  readonly onEndReached?: () => void;
}

/** Any number of calls in columns, drawn as they come near the screen. */
export function CallForWorkGridVirtualList(props: CallForWorkGridVirtualListProps) {
  const { id, onEndReached, ...gridProps } = props;
  const { isMobile, isDesktop } = useTheme();
  if (props.calls.length === 0) return <NoResults />;

  const layout = getCallFormWorkGridListInfo({ ...gridProps, isMobile, isDesktop });
  return (
    <VirtualListBlocks
      cols={layout.cols}
      id={id}
      itemHeightApprox={layout.itemHeightApprox + layout.rowMargin}
      items={props.calls}
      onEndReached={onEndReached}
      rows={3}
    >
      {({ items }) => <CallForWorkGridList {...gridProps} calls={items} />}
    </VirtualListBlocks>
  );
}
