import type { BoxProps } from '@/ui/theme/Box';
import { useTheme } from '@/ui/theme/themes';

import { SubmitSection } from './SubmitSection';

/** A section that has a frame where the window is wide enough for one. */
export function FramedSubmitSection(props: BoxProps) {
  const { colors } = useTheme();
  return (
    <SubmitSection
      {...props}
      _nonmobile={{ borderWidth: 1, borderColor: colors.darkDivider, borderRadius: 10, pt: 30, px: 30 }}
    />
  );
}
