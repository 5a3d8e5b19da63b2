import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { StillImageProps } from './StillImage.types';

/** By address and size: a browser looks up the background of a shared style once, but the file of each `<img>`. */
const styles = new Map<string, ViewStyle>();

export function StillImage({ source, size }: StillImageProps) {
  const url = typeof source === 'object' ? source.uri : String(source);
  const key = `${size} ${url}`;
  const style = styles.get(key) ?? createPictureStyle(url, size);
  styles.set(key, style);
  return <View style={style} />;
}

function createPictureStyle(url: string, size: number): ViewStyle {
  const picture = { width: size, height: size, backgroundImage: `url("${url}")`, backgroundSize: 'contain' };
  return StyleSheet.create({ picture: picture as ViewStyle }).picture;
}
