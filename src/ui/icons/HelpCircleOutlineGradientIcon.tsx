import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

const CIRCLE =
  'M0.2 6.5A6.3 6.3 0 1 1 12.8 6.5A6.3 6.3 0 1 1 0.2 6.5ZM1.1 6.5A5.4 5.4 0 1 0 11.9 6.5A5.4 5.4 0 1 0 1.1 6.5Z';
const QUESTION_MARK =
  'M7.268 9.828a.768 .768 0 1 1-.768-.768a.768 .768 0 0 1 .768 .768M6.5 2.916c-1.412 0-2.56 1.034-2.56 2.304v.256a.512 .512 0 0 0 1.024 0v-.256c0-.704 .689-1.28 1.536-1.28s1.536 .576 1.536 1.28s-.689 1.28-1.536 1.28a.512 .512 0 0 0-.512 .512v.512a.512 .512 0 0 0 1.024 0v-.046c1.167-.214 2.048-1.146 2.048-2.258c0-1.27-1.148-2.304-2.56-2.304';

/** A question mark in a circle, violet to cyan. */
export function HelpCircleOutlineGradientIcon({ size }: { readonly size: number }) {
  const gradientId = `help-circle-gradient-${useId()}`;
  const fill = `url(#${gradientId})`;
  return (
    <Svg fill="none" focusable={false} height={size} viewBox="0 0 13 13" width={size}>
      <Defs>
        <LinearGradient
          gradientUnits="userSpaceOnUse"
          id={gradientId}
          x1={4.05376}
          x2={10.7756}
          y1={13}
          y2={14.0632}
        >
          <Stop offset="0" stopColor="#B586FD" />
          <Stop offset="1" stopColor="#4AE5F5" />
        </LinearGradient>
      </Defs>
      <Path d={QUESTION_MARK} fill={fill} />
      <Path d={CIRCLE} fill={fill} fillRule="evenodd" />
    </Svg>
  );
}
