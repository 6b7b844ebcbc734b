import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  style?: 'cancel' | 'default' | 'destructive';
  onPress?: () => void;
}

/** A question of one to three answers, above everything else. The system's Back answers it with "cancel". */
export function showAlert(title: string, message: string, buttons: AlertButton[]): void {
  const cancel = buttons.find(({ style }) => style === 'cancel');
  Alert.alert(title, message, buttons, { cancelable: cancel !== undefined, onDismiss: cancel?.onPress });
}
