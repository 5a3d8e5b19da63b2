import { type ComponentProps, type ReactNode, use, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CustomInput, FormContext, type FormErrors, type FormInputProps } from '@/ui/controls/Form';
import { Alert } from '@/ui/theme/Alert';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CustomInputWithErrorTipProps extends Pick<ComponentProps<typeof CustomInput>, 'name' | 'onChange'> {
  readonly containerStyle?: StyleProp<ViewStyle>;
  /** Is also told how to take the tip away, for inputs whose value the form does not keep. */
  readonly children: (field: FormInputProps, forgetError: () => void) => ReactNode;
}

/** An input of the Form around it, with a tip that says why its value was refused. A new value takes the tip away. */
export function CustomInputWithErrorTip(props: CustomInputWithErrorTipProps) {
  const { containerStyle, children, ...inputProps } = props;
  const errors = use(FormContext)?.errors ?? null;
  const [answeredErrors, setAnsweredErrors] = useState<FormErrors | null>(null);
  const forgetError = () => setAnsweredErrors(errors);

  return (
    <CustomInput {...inputProps}>
      {(field) => {
        const error = answeredErrors === errors ? false : field.error;
        const onChange = (change: unknown) => {
          field.onChange(change);
          forgetError();
        };
        return (
          <View style={containerStyle}>
            {children({ ...field, error, onChange }, forgetError)}
            <InputTip>{error}</InputTip>
          </View>
        );
      }}
    </CustomInput>
  );
}

/** A bubble below an input. What is no text opens none. */
export function InputTip({ children }: { readonly children: unknown }) {
  const { colors } = useTheme();
  if (typeof children !== 'string' || !children) return null;
  return (
    <SlideIn style={styles.tip}>
      <View style={[styles.pointer, { backgroundColor: colors.errorBg }]} />
      <Alert says={children} style={[styles.body, { backgroundColor: colors.errorBg }]}>
        <Text color={colors.errorFg} lineHeight={1.3} size={13} weight={500}>
          {children}
        </Text>
      </Alert>
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  tip: { alignItems: 'flex-start', paddingTop: 8 },
  pointer: {
    position: 'absolute',
    top: 4,
    left: 20,
    width: 10,
    height: 10,
    transform: [{ rotate: '45deg' }],
  },
  body: { maxWidth: '100%', paddingVertical: 8, paddingHorizontal: 12, borderRadius: 8 },
});
