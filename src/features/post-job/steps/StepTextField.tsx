import type { ComponentProps } from 'react';

import { useNavDimensions } from '@/navigation/navDimensions';
import { Textarea } from '@/ui/controls/Textarea';
import { ScrollToFocusedInput } from '@/ui/scrolling/ScrollToFocusedInput';
import { LightTheme, useTheme } from '@/ui/theme/themes';

const GAP = 10;

interface StepTextFieldProps extends Pick<
  ComponentProps<typeof Textarea>,
  'accessibilityLabel' | 'placeholder' | 'value' | 'onChange'
> {
  readonly height: number;
}

/**
 * The text that a step asks for. On a phone it moves up to the bars as soon as the member writes, since the keyboard
 * takes the rest of the screen; the frame around it must not scroll to it as well.
 */
export function StepTextField({ height, ...props }: StepTextFieldProps) {
  const { isMobile } = useTheme();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  return (
    <>
      <LightTheme>
        <Textarea {...props} maxHeight={height} minHeight={height} />
      </LightTheme>
      {isMobile ? (
        <ScrollToFocusedInput alignment="top" offset={insets.top + topNavHeight + subnavHeight + GAP} />
      ) : null}
    </>
  );
}
