import Svg, { Path } from 'react-native-svg';

export interface TemplateWordmarkProps {
  readonly width?: number;
  readonly color?: string;
}

interface Wordmark {
  /** Of the drawing itself. */
  readonly width: number;
  readonly height: number;
  readonly letters: string;
  readonly shownWidth: number;
  readonly color?: string;
}

/** A template's name, written as the template writes. */
export function TemplateWordmark({ width, height, letters, shownWidth, color }: Wordmark) {
  return (
    <Svg height={(shownWidth * height) / width} viewBox={`0 0 ${width} ${height}`} width={shownWidth}>
      <Path d={letters} fill={color} />
    </Svg>
  );
}
