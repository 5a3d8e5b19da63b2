import MaskedView from '@react-native-masked-view/masked-view';

import type { MaskProps } from './Mask.types';

export function Mask({ mask, style, children }: MaskProps) {
  return (
    <MaskedView androidRenderingMode="hardware" maskElement={mask} style={style}>
      {children}
    </MaskedView>
  );
}
