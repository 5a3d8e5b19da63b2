import { SimpleButton } from '@/ui/controls/SimpleButton';

interface LoginSubmitButtonProps {
  readonly loading: boolean;
  readonly disabled?: boolean;
  readonly onPress: () => void;
  readonly children: string;
}

/** Sends one of the forms on the way in; once, while that takes its time. */
export function LoginSubmitButton({
  loading,
  disabled = loading,
  onPress,
  children,
}: LoginSubmitButtonProps) {
  return (
    <SimpleButton disabled={disabled} loading={loading} onPress={onPress} style="primary" textWeight={600}>
      {children}
    </SimpleButton>
  );
}
