import type { ReactNode } from 'react';

import { t } from '@/core/texts/translations';
import { CropPicker } from '@/features/profile-edit/headshot/CropPicker';
import { type CroppedPickOptions, useCroppedPick } from '@/features/profile-edit/headshot/useCroppedPick';

import type { Hero } from './heroApi';

interface HeroCropperProps extends CroppedPickOptions<Hero> {
  /** Draws what opens the choice, and what went wrong with the last one. */
  readonly children: (open: () => void, error: Error | null) => ReactNode;
}

/** Asks for a picture and for the part of it that becomes the cover. */
export function HeroCropper({ children, ...options }: HeroCropperProps) {
  return (
    <CropPicker
      cropShape="rect"
      label={t('cropCover')}
      minHeight={300}
      minWidth={700}
      pick={useCroppedPick(options)}
    >
      {children}
    </CropPicker>
  );
}
