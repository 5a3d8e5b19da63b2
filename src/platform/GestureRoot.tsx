/** Stands around everything that gestures move. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
