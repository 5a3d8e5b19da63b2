/** A browser's gestures need nothing around them, and no start waits for their code. */
export { View as GestureRoot } from 'react-native';
