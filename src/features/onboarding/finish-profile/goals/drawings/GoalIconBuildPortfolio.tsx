import { Circle, G, Path, Rect } from 'react-native-svg';

import { GoalDisc } from './GoalDisc';

/** A photo print on an album. */
export function GoalIconBuildPortfolio() {
  return (
    <GoalDisc>
      <G transform="rotate(-8 22 23)">
        <Rect x={10} y={9} width={24} height={27} rx={2.5} fill="#E1B91E" />
        <Rect x={12.5} y={11} width={21.5} height={25} rx={1.5} fill="#EDD578" />
        <Path d="M14 34.5h4v8l-2-1.8-2 1.8z" fill="#2F7BF6" />
      </G>
      <G transform="rotate(7 25 22)">
        <Rect x={15} y={11} width={20} height={21.5} rx={1} fill="#FFFFFF" />
        <Rect x={16.5} y={12.5} width={17} height={13} fill="#95CED6" />
        <Circle cx={29.5} cy={16.5} r={2.3} fill="#FFF3B0" />
        <Path d="M16.5 25.5v-4.2c3-3.4 6-3.4 9 0l3.4 4.2z" fill="#20B7A1" />
        <Path d="M21.5 25.5c3-4.6 7.6-6.4 12-3.8v3.8z" fill="#168C80" />
        <Path d="M18 28h12M18 30.3h8" stroke="#B9C4CC" strokeWidth={1.1} strokeLinecap="round" />
      </G>
    </GoalDisc>
  );
}
