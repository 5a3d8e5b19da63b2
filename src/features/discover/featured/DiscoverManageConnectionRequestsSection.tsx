import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { ConnectionRequestBox } from '@/features/network/requests/ConnectionRequestBox';

interface ConnectionRequestsSectionProps extends ComponentProps<typeof ConnectionRequestBox> {
  /** `false` lets it load unseen: how many there are decides what else shows. */
  readonly isShown: boolean;
  readonly paddingLeft: number;
}

export function DiscoverManageConnectionRequestsSection({
  isShown,
  paddingLeft,
  ...boxProps
}: ConnectionRequestsSectionProps) {
  return (
    <View
      aria-hidden={!isShown}
      importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
      style={{
        paddingHorizontal: paddingLeft,
        opacity: isShown ? 1 : 0,
        pointerEvents: isShown ? 'auto' : 'none',
      }}
    >
      <ConnectionRequestBox {...boxProps} />
    </View>
  );
}
