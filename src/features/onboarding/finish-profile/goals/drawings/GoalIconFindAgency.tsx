import { Path, Rect } from 'react-native-svg';

import { GoalDisc } from './GoalDisc';

/** Towers of offices. */
export function GoalIconFindAgency() {
  return (
    <GoalDisc>
      <Rect fill="#A8B7EF" height={38} width={12} x={17} y={8} />
      <Path d="M17 8l6-3 6 3z" fill="#DAE2FE" />
      <Rect fill="#DAE2FE" height={38} width={4} x={17} y={8} />
      <Path d="M22.8 12v14M25.8 12v14" stroke="#8496DC" strokeWidth={1.2} />
      <Rect fill="#3C58A0" height={26} width={11} x={7} y={20} />
      <Rect fill="#2A428C" height={31} width={11} x={27} y={15} />
      <Rect fill="#2A428C" height={17} width={15} x={14} y={29} />
      <Windows cols={2} rows={5} x={8.8} y={22.5} />
      <Windows cols={3} rows={6} x={28.8} y={17.5} />
      <Windows cols={4} rows={3} x={16} y={31.5} />
    </GoalDisc>
  );
}

interface WindowsProps {
  readonly cols: number;
  readonly rows: number;
  readonly x: number;
  readonly y: number;
}

function Windows({ cols, rows, x, y }: WindowsProps) {
  return Array.from({ length: cols * rows }, (_, index) => (
    <Rect
      fill="#73C3F9"
      height={2}
      key={index}
      width={1.7}
      x={x + 3 * (index % cols)}
      y={y + 3.6 * Math.floor(index / cols)}
    />
  ));
}
