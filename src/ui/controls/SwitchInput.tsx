import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

import { useFieldLabel } from './fieldLabel';
import { SwitchToggle } from './SwitchToggle';

interface SwitchInputProps {
  readonly value?: unknown;
  readonly defaultValue?: unknown;
  readonly onChange: (value: boolean) => void;
  /** What stands before the switch, or how the switch is placed. */
  readonly children?: ReactNode | ((switchView: ReactNode) => ReactNode);
  readonly accessibilityLabel?: string;
}

/** An on/off switch; its whole content answers to a press. */
export function SwitchInput({
  value,
  defaultValue,
  onChange,
  children,
  accessibilityLabel,
}: SwitchInputProps) {
  const [ownValue, setOwnValue] = useState(Boolean(defaultValue));
  const { colors } = useTheme();
  const fieldLabel = useFieldLabel();
  const isControlled = value !== undefined || defaultValue === undefined;
  const isOn = isControlled ? Boolean(value) : ownValue;

  const switchView = (
    <SwitchToggle bg={colors.muted} enabled={isOn} thumbHeight={24} thumbWidth={24} width={52} />
  );

  return (
    <Pressable
      accessibilityLabel={accessibilityLabel ?? (children ? undefined : fieldLabel)}
      accessibilityRole="switch"
      aria-checked={isOn}
      hitSlop={7}
      onPress={() => {
        if (!isControlled) setOwnValue(!isOn);
        onChange(!isOn);
      }}
      style={typeof children === 'function' ? null : styles.row}
    >
      {typeof children === 'function' ? (
        children(switchView)
      ) : (
        <>
          {children}
          {switchView}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
