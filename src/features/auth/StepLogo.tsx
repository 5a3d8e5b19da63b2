import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { useToggleState } from '@/ui/controls/useToggleState';
import { PelgraLogo, PelgraLogoNoBurst } from '@/ui/icons/PelgraLogo';
import { darkColors } from '@/ui/theme/palette';

import { AboutPelgraModal } from './AboutPelgraModal';

/** The name above the first steps; a press tells what this is. */
export function StepLogo({ isAlone = false }: { readonly isAlone?: boolean }) {
  const isMobile = isMobileWidth(useWindowDimensions().width);
  const [isAboutOpen, , openAbout, closeAbout] = useToggleState(false);
  const isSmall = isMobile && !isAlone; // a control stands beside it

  return (
    <>
      <Pressable
        accessibilityLabel={t('aboutPelgra')}
        accessibilityRole="button"
        hitSlop={isSmall ? 13 : 9}
        onPress={openAbout}
        style={isSmall && styles.small}
      >
        {isSmall ? (
          <PelgraLogoNoBurst color={darkColors.fg} height={18} width={121} />
        ) : (
          <PelgraLogo burstColor={darkColors.fg} color={darkColors.fg} height={26} showBurst width={300} />
        )}
      </Pressable>
      {isAboutOpen ? <AboutPelgraModal onClose={closeAbout} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ small: { marginTop: 4 } });
