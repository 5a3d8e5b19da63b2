import type { RefObject } from 'react';
import { View } from 'react-native';

import { splitIntoGroups } from '@/core/lists';
import type { RequestState } from '@/core/requests/useRequestReducer';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { CallForWorkCard } from '@/features/calls/card/CallForWorkCard';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { HorizontalScroller } from '@/ui/scrolling/HorizontalScroller';
import { useTextScale } from '@/ui/theme/useTextScale';

import { CALL_LIST_CARD_DEFAULTS, type CallCardOptions } from './callCardDefaults';

type Calls = readonly SubmissionCategory[];

/** A call may stand in a list twice. */
const getCardKey = (call: SubmissionCategory | undefined, place: number) => `${call?.id}/${place}`;

/** The part of a card that grows with the phone's text size. */
const CARD_TEXT_HEIGHT = 32;

interface CallStripProps extends CallCardOptions {
  readonly id: string;
  readonly req: RequestState<Calls>;
  /** Shown in place of the request's own. */
  readonly calls?: Calls | null;
  readonly onRetry?: () => void;
  /** The cards wait until the section has come into view. */
  readonly isVisible: boolean;
  readonly viewRef?: RefObject<View | null>;
  readonly paddingLeft: number;
  readonly height?: number;
  readonly itemWidth?: number;
  readonly colMargin?: number;
}

interface CallForWorkHorizontalListProps extends CallStripProps {
  /** More options for the card of one call. */
  readonly getCardProps?: (call: SubmissionCategory) => CallCardOptions;
}

interface RowsProps extends CallStripProps {
  readonly rowMargin?: number;
  /** Few calls stand in one row. */
  readonly autoAdjustRows?: boolean;
}

/** Calls side by side. */
export function CallForWorkHorizontalList(props: CallForWorkHorizontalListProps) {
  return <CallStrip height={156} rows={1} {...props} />;
}

export function CallForWorkHorizontalList2Rows(props: RowsProps) {
  return <CallRows height={330} rows={2} {...props} />;
}

export function CallForWorkHorizontalList3Rows(props: RowsProps) {
  return <CallRows height={500} rows={3} {...props} />;
}

function CallRows({
  autoAdjustRows,
  ...props
}: RowsProps & { readonly rows: number; readonly height: number }) {
  const hasFew = autoAdjustRows && props.calls && props.calls.length <= 3;
  return <CallStrip {...props} rows={hasFew ? 1 : props.rows} />;
}

function CallStrip(
  props: CallForWorkHorizontalListProps & {
    readonly rows: number;
    readonly height: number;
    readonly rowMargin?: number;
  },
) {
  const { id, req, calls, onRetry, isVisible, viewRef, paddingLeft, rows, getCardProps, ...others } = props;
  const { itemWidth = 280, colMargin = 15, rowMargin = 20, height: plainHeight, ...cardOptions } = others;
  const height = plainHeight + rows * CARD_TEXT_HEIGHT * (useTextScale() - 1);

  return (
    <View collapsable={false} ref={viewRef} style={{ minHeight: height }}>
      {isVisible ? (
        <LoadingContent onRetry={onRetry} req={req} style={{ minHeight: height }}>
          {(data) => (
            <HorizontalScroller
              getItemKey={(column, index) => getCardKey(column[0], index)}
              height={height}
              id={id}
              itemWidth={itemWidth + colMargin}
              items={splitIntoGroups(calls ?? data, rows)}
              paddingLeft={paddingLeft}
              renderItem={({ item: column }) => (
                <View style={{ width: itemWidth, gap: rowMargin }}>
                  {column.map((call, row) => (
                    <CallForWorkCard
                      {...CALL_LIST_CARD_DEFAULTS}
                      {...cardOptions}
                      {...getCardProps?.(call)}
                      category={call}
                      key={getCardKey(call, row)}
                    />
                  ))}
                </View>
              )}
            />
          )}
        </LoadingContent>
      ) : null}
    </View>
  );
}
