import { KeyboardAvoidingView as NativeView, type KeyboardAvoidingViewProps } from 'react-native';

/** Moves its content out of the keyboard's way; padding would come on top of what the system does. */
export function KeyboardAvoidingView({ behavior, ...props }: KeyboardAvoidingViewProps) {
  return <NativeView {...props} behavior={behavior === 'padding' ? 'height' : behavior} />;
}
