import type { StillImageProps } from './StillImage.types';

export function StillImage({ source, size }: StillImageProps) {
  const url = typeof source === 'object' ? source.uri : String(source);
  return <img alt="" draggable={false} height={size} src={url} width={size} />;
}
