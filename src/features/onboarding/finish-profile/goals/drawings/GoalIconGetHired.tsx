import { Circle, G, Path, Rect } from 'react-native-svg';

import { GoalDisc } from './GoalDisc';

/** A hand with a banknote. */
export function GoalIconGetHired() {
  return (
    <GoalDisc>
      <G transform="rotate(-14 26 18)">
        <Rect x={13} y={10} width={26} height={15} rx={1.5} fill="#78D0B1" />
        <Rect x={15} y={12} width={22} height={11} rx={1} fill="none" stroke="#57988B" strokeWidth={1} />
        <Circle cx={26} cy={17.5} r={3.4} fill="#57988B" />
        <Path
          d="M26 15.3v4.4M24.8 18.7c.6.7 2.4.6 2.4-.4s-2.3-.7-2.3-1.6 1.7-1 2.2-.4"
          stroke="#D7F3E8"
          strokeWidth={0.8}
          fill="none"
          strokeLinecap="round"
        />
      </G>
      <Path d="M1 46l4.5-13 9 5L11 47z" fill="#FFFFFF" />
      <Path
        d="M6 33.5c2-4.3 3.3-8.8 6.5-11.6 1.7-1.5 3.8.1 3 2.2l-1.3 3.2 9.6-3.8c2-.7 3 1.7 1.3 2.7 1.6.2 1.8 2.2.4 2.9 1.1.6.9 2.2-.4 2.7.7.9.2 2.1-1 2.5l-8.6 3.7z"
        fill="#F6BB92"
      />
      <Path
        d="M19.5 29.6l5.5-2.4M19.8 32.5l5.4-2.3M19.6 35l4.3-1.7"
        stroke="#D9976B"
        strokeWidth={0.9}
        strokeLinecap="round"
      />
    </GoalDisc>
  );
}
