import { useNavDimensions } from '@/navigation/navDimensions';
import { useTheme } from '@/ui/theme/themes';

/** What the steps around a contact book have in common: a list that scrolls under the step's header. */
export function useFinderStepLayout() {
  const { isMobile } = useTheme();
  const { bottomNavHeight } = useNavDimensions();
  return {
    layout: {
      buttonsPaddingBottom: isMobile ? 5 : 15,
      contentAlign: 'top',
      maxWidth: 800,
      minHeight: 720,
      paddingBottom: 0,
      paddingHorizontal: 0,
    },
    contentStyle: {
      minHeight: 720,
      paddingTop: 20,
      paddingBottom: bottomNavHeight + 40,
    },
  } as const;
}
