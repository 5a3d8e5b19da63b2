import { t } from '@/core/texts/translations';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import type { IconProps } from '@/ui/icons/iconProps';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { SensitiveContentShowingIcon } from '@/ui/icons/SensitiveContentShowingIcon';

import { useSensitiveContentContext } from './SensitiveContentProvider';

/** Shows or hides all sensitive content. */
export function SensitiveContentGlobalToggle() {
  const { alwaysShowSensitive, toggleAlwaysShowSensitive } = useSensitiveContentContext();
  return (
    <SwitchToggle
      accessibilityLabel={t('showAll')}
      disabledThumbLabel={t('hideAll')}
      enabled={Boolean(alwaysShowSensitive)}
      enabledThumbLabel={t('showAll')}
      onToggle={toggleAlwaysShowSensitive}
      thumbIcon={SideIcon}
    />
  );
}

function SideIcon({ enabled: isOnSide, ...iconProps }: IconProps & { readonly enabled?: boolean }) {
  return isOnSide ? <SensitiveContentShowingIcon {...iconProps} /> : <SensitiveContentIcon {...iconProps} />;
}
