import { Alert } from 'react-native';

/** For the rare case when the app's own dialogs are gone. */
export function systemAlert(title: string, message: string) {
  Alert.alert(title, message);
}
