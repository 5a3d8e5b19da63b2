import type { ComponentProps } from 'react';

import { ClearButton as FieldClearButton } from '@/ui/controls/ClearButton';

/** The X of a genre field, a little smaller than in other fields. */
export function ClearButton({ size = 14, ...props }: ComponentProps<typeof FieldClearButton>) {
  return <FieldClearButton {...props} size={size} />;
}
