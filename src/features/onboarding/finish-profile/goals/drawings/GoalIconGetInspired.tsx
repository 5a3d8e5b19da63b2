import { Circle, Path } from 'react-native-svg';

import { GoalDisc } from './GoalDisc';

/** A head full of colours. */
export function GoalIconGetInspired() {
  return (
    <GoalDisc>
      <Path d="M8.5 24a14 14 0 0128 0" fill="none" stroke="#EA2B2D" strokeWidth={2} />
      <Path d="M10.5 24a12 12 0 0124 0" fill="none" stroke="#F9A13A" strokeWidth={2} />
      <Path d="M12.5 24a10 10 0 0120 0" fill="none" stroke="#FBE04B" strokeWidth={2} />
      <Path d="M14.5 24a8 8 0 0116 0" fill="none" stroke="#4CC26A" strokeWidth={2} />
      <Path d="M16.5 24a6 6 0 0112 0" fill="none" stroke="#7A80DD" strokeWidth={2} />
      <Path
        d="M13 46c.6-3.2.6-5-.6-7.2-3.4-5.8-1.3-12.8 6.2-14.6 6.7-1.5 11.7 1.7 12.2 7.6.1 1.3 1.9 3 2.5 4.3.3.7-.3 1.2-1.6 1.4.5 1.3.1 1.9-.3 2.3.3 2.3-.9 3.3-5.2 2.8l.2 3.4z"
        fill="#F6BB92"
      />
      <Circle cx={27} cy={33} r={0.9} fill="#40332E" />
      <Path d="M31 25.5a2.6 2.6 0 01.3-5.2 3.6 3.6 0 016.8.6 2.4 2.4 0 01-.3 4.6z" fill="#FFFFFF" />
      <Path d="M22.5 2.5l1 2.3 2.5.2-1.9 1.6.6 2.4-2.2-1.3-2.2 1.3.6-2.4L19 5l2.5-.2z" fill="#BDEBFF" />
      <Path
        d="M8 13l-1.8-1.8M11.5 8.6L10.5 6M37 13l1.8-1.8M33.5 8.6L34.5 6"
        stroke="#BDEBFF"
        strokeWidth={1.3}
        strokeLinecap="round"
      />
    </GoalDisc>
  );
}
