import { StatusBar } from 'react-native';

/** "light" is for dark screens: light text and icons. */
export function setStatusBarStyle(style: 'light' | 'dark') {
  StatusBar.setBarStyle(style === 'light' ? 'light-content' : 'dark-content', true);
}
