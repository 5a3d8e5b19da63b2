import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { AccentGradient } from '@/ui/theme/gradients';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useFirstLine } from './useFirstLine';

interface CheckboxProps {
  readonly checked?: boolean;
  readonly size?: number;
  readonly thin?: boolean;
  readonly bg?: string;
  /** "transparent" leaves only the check mark, "solid" fills with the text colour; else the brand gradient. */
  readonly selectedBg?: 'transparent' | 'solid' | (string & {});
}

/** The drawing of a checkbox; whoever shows it handles the press. */
export function Checkbox({ checked = false, size = 24, thin = false, bg, selectedBg }: CheckboxProps) {
  const { colors } = useTheme();
  const isFilled = checked && selectedBg !== 'transparent';
  const isSolid = selectedBg === 'solid';
  const CheckIcon = thin ? CheckThinIcon : CheckThickIcon;
  const backgroundColor = bg ?? (isFilled ? colors.defaultButtonBg : colors.inputBg);
  const fillMarkColor = isSolid ? colors.bg : colors.defaultButtonFg;

  return (
    <View style={[styles.box, { width: size, height: size, backgroundColor }]}>
      {isFilled && isSolid ? <View style={[styles.fill, { backgroundColor: colors.fg }]} /> : null}
      {isFilled && !isSolid ? <AccentGradient style={styles.fill} type="muted" /> : null}
      {checked ? (
        <View>
          <CheckIcon color={isFilled ? fillMarkColor : colors.fg} size={size - 6} />
        </View>
      ) : null}
    </View>
  );
}

interface CheckboxWithLabelProps {
  readonly checked?: boolean;
  readonly size?: number;
  readonly thin?: boolean;
  readonly textSize?: number;
  readonly textColor?: string;
  readonly textLineHeight?: number;
  readonly checkboxBg?: string;
  readonly checkboxSelectedBg?: CheckboxProps['selectedBg'];
  readonly children?: ReactNode;
  readonly onChange?: (checked: boolean) => void;
}

export function CheckboxWithLabel(props: CheckboxWithLabelProps) {
  const {
    checked = false,
    size = 24,
    thin,
    textSize = 16,
    textColor,
    textLineHeight,
    children,
    onChange,
  } = props;
  const { colors } = useTheme();
  const { markTop, labelTop } = useFirstLine({ markSize: size, textSize });

  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={checked}
      hitSlop={{ top: Math.max(0, (44 - size) / 2), bottom: Math.max(0, (44 - size) / 2) }}
      onPress={() => onChange?.(!checked)}
    >
      <View style={[styles.checkbox, { top: markTop }]}>
        <Checkbox
          bg={props.checkboxBg}
          checked={checked}
          selectedBg={props.checkboxSelectedBg}
          size={size}
          thin={thin}
        />
      </View>
      <View style={{ marginLeft: size + 10, paddingTop: labelTop, minHeight: size }}>
        {isText(children) ? (
          <Text color={textColor ?? colors.fg} lineHeight={textLineHeight} size={textSize}>
            {children}
          </Text>
        ) : (
          children
        )}
      </View>
    </Pressable>
  );
}

/** Also several texts in a row, as in `{count} works`. */
function isText(children: ReactNode): boolean {
  const parts = Array.isArray(children) ? children : [children];
  return parts.every((part) => typeof part === 'string' || typeof part === 'number');
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  fill: { ...StyleSheet.absoluteFill, borderRadius: 4 },
  checkbox: { position: 'absolute', left: 0 },
});
