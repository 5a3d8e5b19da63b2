import { useState } from 'react';

import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { SensitiveContentShowingIcon } from '@/ui/icons/SensitiveContentShowingIcon';
import { getTransparentColor } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

import { useSensitiveContentContext } from './SensitiveContentProvider';
import { SensitiveContentQuickSettingsModal } from './SensitiveContentQuickSettingsModal';

/** Tells whether the member always sees sensitive content, and leads to that choice. */
export function SensitiveContentSmallIconToggle() {
  const { colors } = useTheme();
  const { alwaysShowSensitive } = useSensitiveContentContext();
  const [isChoosing, setIsChoosing] = useState(false);

  return (
    <>
      <IconButton
        aria-expanded={isChoosing}
        bg={alwaysShowSensitive ? colors.invertedBg : getTransparentColor(colors.panel3, 128)}
        box={28}
        color={alwaysShowSensitive ? colors.invertedFg : colors.fgSemiTranslucent}
        icon={alwaysShowSensitive ? SensitiveContentShowingIcon : SensitiveContentIcon}
        label={t('sensitiveContent')}
        onPress={() => setIsChoosing(true)}
        size={18}
      />
      {isChoosing ? <SensitiveContentQuickSettingsModal onClose={() => setIsChoosing(false)} /> : null}
    </>
  );
}
