import { CommonActions, getActionFromState, StackActions } from '@react-navigation/native';

import { hideSecrets } from '@/core/tracking/withoutSecrets';
import { recordNavigate } from '@/navigation/navigationHistory';
import { linkingRef, navigationRef } from '@/navigation/navigationRefs';

import { customGetStateFromPath, type PathState } from './getStateFromWebPath';
import type { LinkingConfig } from './linkingConfig';

interface PathOptions {
  /** Leaves nothing to go back to but what belongs beneath the new screen. */
  readonly reset?: boolean;
  /** Opens the screen in the place of the current one. */
  readonly replace?: boolean;
}

/** Opens the screen of a web path, from anywhere in the app. Says whether there is one. */
export function navigateToPath(path: string, options: PathOptions = {}): boolean {
  const config = linkingRef.current?.config;
  if (!navigationRef.current || !config) {
    console.warn('Missing navigation or linking');
    return false;
  }
  const state = customGetStateFromPath(path, config);
  if (state) openState(state, config, options);
  else console.warn(`Failed to parse the path to a navigation state. Path = ${hideSecrets(path)}`);
  return Boolean(state);
}

/** Goes to the screen on top of a state that was read from a path. */
export function openState(state: PathState, config: LinkingConfig, options: PathOptions = {}) {
  const { reset, replace } = options;
  const navigation = navigationRef.current;
  if (navigation && !navigation.isReady()) {
    // The first screen leads on at once, before the navigators around it are there.
    const end = navigation.addListener('ready', () => {
      end();
      openState(state, config, options);
    });
    return;
  }
  const rootKey = navigation?.getRootState()?.key;
  if (!navigation || !rootKey) return;

  recordNavigate();
  const action = reset ? undefined : getActionFromState(state, config);
  if (!action) {
    navigation.dispatch({ ...CommonActions.reset(state), target: rootKey });
    return;
  }

  const target = action.type === 'NAVIGATE' ? (action.payload as { name: string; params?: object }) : null;
  // There is one tab tree: it is gone back to, never opened a second time.
  const isReplacing = replace && target && target.name !== 'tab-nav-stack';
  navigation.dispatch({
    ...(isReplacing ? StackActions.replace(target.name, target.params) : action),
    target: rootKey,
  });
}
