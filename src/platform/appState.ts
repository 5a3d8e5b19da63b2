import { AppState, type AppStateStatus } from 'react-native';

/** "active" while the member looks at the app. */
export function getAppState(): AppStateStatus {
  return AppState.currentState;
}

/** Tells each change of the app's state; gives the end of the subscription. */
export function onAppState(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
