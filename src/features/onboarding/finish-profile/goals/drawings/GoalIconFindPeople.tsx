import { Path } from 'react-native-svg';

import { GoalDisc } from './GoalDisc';

/** A handshake. */
export function GoalIconFindPeople() {
  return (
    <GoalDisc>
      <Path d="M-1 15.5l11.5-2.4 3.6 13.6L1 32z" fill="#08A9F1" />
      <Path d="M46 15.5l-11.5-2.4-3.6 13.6L44 32z" fill="#FD6930" />
      <Path d="M10.3 12.4l2.2-.5 4 14.8-2.2.8z" fill="#FFFFFF" />
      <Path d="M34.7 12.4l-2.2-.5-4 14.8 2.2.8z" fill="#FFFFFF" />
      <Path
        d="M13 13.8c3.4.6 6 .3 9.2 1.2l9.6 9.4c1.5 1.6-.2 3.7-2 2.8 1 1.7-1 3.4-2.6 2.3.5 1.6-1.6 2.8-3 1.7-.2 1.6-2.3 1.9-3.4.8l-5.2-5.3z"
        fill="#F6BB92"
      />
      <Path
        d="M32 13.8c-3.6-.4-6.5.2-9.2 1.4l-5 4.6c-1.5 1.6.3 3.6 2.4 2.6l4-2.2 7.8 7c1-.6 1.3-1.3.6-2.2z"
        fill="#C98A62"
      />
      <Path
        d="M25.3 26.6l2.2 2.5M22.3 28.7l2 2.2M28.2 24.6l2 2.3"
        stroke="#D9976B"
        strokeWidth={1}
        strokeLinecap="round"
      />
    </GoalDisc>
  );
}
