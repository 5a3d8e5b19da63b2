import { View } from 'react-native';

import { Alert } from '@/ui/theme/Alert';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getLoginErrorMessage } from './loginFailures';
import { LoginHelpButton } from './LoginHelpButton';

interface LoginErrorMessageProps {
  /** A text to show as it is, or anything that was thrown. */
  readonly error: unknown;
  readonly showHelp?: boolean;
  readonly align?: 'left' | 'center' | 'right';
}

export function LoginErrorMessage({ error, showHelp, align = 'center' }: LoginErrorMessageProps) {
  const { colors } = useTheme();
  const message = getLoginErrorMessage(error);
  return (
    <View>
      <Alert says={message}>
        <Text align={align} color={colors.inputError} size={16} weight={500}>
          {message}
        </Text>
      </Alert>
      {showHelp ? <LoginHelpButton align={align} color={colors.mutedText} /> : null}
    </View>
  );
}
