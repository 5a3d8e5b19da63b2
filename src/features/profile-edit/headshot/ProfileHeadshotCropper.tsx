import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { useTheme } from '@/ui/theme/themes';

import { CropPicker } from './CropPicker';
import { useHeadshotPick } from './useHeadshotPick';

const SMALLEST_SIZE = 160;

interface ProfileHeadshotCropperProps {
  readonly profile: Pick<Profile, 'id' | 'slug'>;
  /** A picture was sent, and so was the part of it that counts. */
  readonly onComplete: () => void;
  /** Draws what opens the choice, and what went wrong with the last one. */
  readonly children: (open: () => void, error: Error | null) => ReactNode;
}

/** Asks for a picture and for the part of it that becomes the headshot. */
export function ProfileHeadshotCropper({ children, ...options }: ProfileHeadshotCropperProps) {
  const { isMobile } = useTheme();

  return (
    <CropPicker
      label={t('cropHeadshot')}
      minHeight={SMALLEST_SIZE}
      minWidth={SMALLEST_SIZE}
      pick={useHeadshotPick(options)}
      style={!isMobile && styles.box}
    >
      {children}
    </CropPicker>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: 500, maxHeight: 500, marginVertical: 'auto', overflow: 'hidden' },
});
