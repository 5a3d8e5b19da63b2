import { useEffect } from 'react';

import { isReducedMotion } from '@/platform/motion';
import { useScrollContext } from '@/ui/scrolling/ScrollContext';
import { useTheme } from '@/ui/theme/themes';

import { NiceError } from './NiceError';

/** Why a form was not saved. It stands above the fields, and comes into sight however far down the member is. */
export function FormFailure({ error }: { readonly error: Error }) {
  const { colors } = useTheme();
  const { scrollHandleRef } = useScrollContext();

  useEffect(
    () => scrollHandleRef.current?.scrollTo({ y: 0, animated: !isReducedMotion() }),
    [error, scrollHandleRef],
  );

  return <NiceError colors={colors} error={error} />;
}
