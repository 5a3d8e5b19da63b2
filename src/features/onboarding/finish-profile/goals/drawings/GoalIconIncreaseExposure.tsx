import { Circle, Path } from 'react-native-svg';

import { GoalDisc } from './GoalDisc';

/** The sun. */
export function GoalIconIncreaseExposure() {
  return (
    <GoalDisc>
      {Array.from({ length: 12 }, (_, index) => (
        <Path
          d={index % 2 ? 'M22.5 6.5v3.5' : 'M22.5 5v5'}
          key={index}
          stroke="#FBD307"
          strokeLinecap="round"
          strokeWidth={2.2}
          transform={`rotate(${index * 30} 22.5 22.5)`}
        />
      ))}
      <Circle cx={22.5} cy={22.5} fill="#FCDD2E" r={9.5} />
      <Path d="M16.5 20a7 7 0 015-4.3" fill="none" stroke="#FFF3B0" strokeLinecap="round" strokeWidth={1.6} />
    </GoalDisc>
  );
}
