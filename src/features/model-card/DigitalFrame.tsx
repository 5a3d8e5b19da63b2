import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  getOverlaySize,
  SensitiveContentOverlay,
} from '@/features/safety/sensitive-content/SensitiveContentOverlay';
import { useSensitiveContentState } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { useTheme } from '@/ui/theme/themes';

import type { DigitalPage } from './digitalPages';

export interface RenderedDigitalProps {
  readonly item: DigitalPage;
  readonly layoutWidth: number;
  readonly layoutHeight: number;
  /** Loads the digitals again, once a mark is cleared. */
  readonly onRefresh?: () => void;
}

export const DIGITAL_RADIUS = 10;

/** The page of a digital. While a sensitive one is covered, its content is not there at all. */
export function DigitalFrame(props: RenderedDigitalProps & { readonly children: ReactNode }) {
  const { item, layoutWidth: width, layoutHeight: height, onRefresh, children } = props;
  const { colors } = useTheme();
  const { attachment } = item.digital;
  const sensitive = useSensitiveContentState({
    key: attachment?.uuid,
    hasSensitiveContent: attachment?.hasSensitiveContent,
  });
  const isRevealed = Boolean(sensitive.alwaysShowSensitive) || sensitive.showSensitive;
  const isCovered = sensitive.isSensitive && !isRevealed;

  return (
    <View style={[styles.page, { width, height }, isCovered && { backgroundColor: colors.panel1 }]}>
      {isCovered ? null : children}
      {sensitive.isSensitive ? (
        <SensitiveContentOverlay
          containerStyle={{ borderRadius: DIGITAL_RADIUS }}
          content={attachment}
          onRefreshContent={onRefresh}
          showSensitive={isRevealed}
          size={getOverlaySize(width)}
          toggleShowSensitive={sensitive.toggleShowSensitive}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { borderRadius: DIGITAL_RADIUS, overflow: 'hidden' } });
