import { useNavDimensions } from '@/navigation/navDimensions';

/** What the steps around a contact book have in common: a list that scrolls under the step's header. */
export function useFinderStepLayout() {
  const { bottomNavHeight } = useNavDimensions();
  return {
    layout: {
      buttonsPaddingBottom: 'small',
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
