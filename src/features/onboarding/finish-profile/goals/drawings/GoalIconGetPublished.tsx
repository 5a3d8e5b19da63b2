import { Circle, Ellipse, G, Path, Rect, Text } from 'react-native-svg';

import { t } from '@/core/texts/translations';

import { GoalDisc } from './GoalDisc';

/** The cover of a magazine. */
export function GoalIconGetPublished() {
  return (
    <GoalDisc>
      <G transform="rotate(9 23 23)">
        <Rect x={12.5} y={7.5} width={21} height={30} rx={1} fill="#C9BFBA" />
        <Rect x={11} y={7} width={21} height={30} rx={1} fill="#EFE7E4" />
        <Text x={21.5} y={12.6} fontSize={4} fontWeight="bold" textAnchor="middle" fill="#D6336C">
          {t('magazine')}
        </Text>
        <Path d="M13 37c.5-4.6 4.3-6.2 8.5-6.2S29.5 32.4 30 37z" fill="#2F7BF6" />
        <Rect x={19.3} y={27} width={4.4} height={5} fill="#E5A67C" />
        <Path d="M14.8 22.5c-1.3-6 2.5-8.7 6.9-8.7s8 3 6.6 8.9l-1.6 4.8H16.2z" fill="#8E949E" />
        <Ellipse cx={21.5} cy={23} rx={5} ry={6} fill="#F6BB92" />
        <Path
          d="M16.3 21c2.6-.3 4.6-1.6 5.8-3.3 1 1.7 2.3 2.8 4.6 3.2-.4-4-2.3-5.6-5.2-5.6s-5 1.8-5.2 5.7z"
          fill="#8E949E"
        />
        <Circle cx={19.5} cy={22.6} r={0.75} fill="#40332E" />
        <Circle cx={23.5} cy={22.6} r={0.75} fill="#40332E" />
        <Path
          d="M19.2 25.5c1.3 1.5 3.3 1.5 4.6 0"
          stroke="#B4413C"
          strokeWidth={1}
          fill="none"
          strokeLinecap="round"
        />
      </G>
    </GoalDisc>
  );
}
