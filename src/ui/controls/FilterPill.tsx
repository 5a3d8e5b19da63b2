/*
 * Draws a rounded pill that switches a filter or, when it has options, opens a SelectModal and
 * shows the label of the chosen one. The pill holds no value itself, only whether its list is
 * open; the selected option, the active look and the text are worked out from the props at each
 * render, and changes go out through onChange. Inside a FilterPillGroup it gives up its border
 * and, while inactive, its background, so that those of the group show.
 */
import { type ComponentType, type ReactNode, use, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { dismissKeyboard } from '@/platform/keyboard';
import { DropdownIcon } from '@/ui/icons/DropdownIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FilterPillGroupContext } from './FilterPillGroup';
import { SelectModal } from './SelectModal';
import { getToggleState } from './toggleState';

export type FilterPillValue = string | number | boolean | null;

export interface FilterPillOption {
  readonly value: FilterPillValue;
  readonly label: string;
}

/**
 * Each one left out falls back to the theme. The border and icon colours hold for both states, the
 * others for one.
 */
interface PillColors {
  readonly activeBg?: string;
  readonly inactiveBg?: string;
  readonly activeColor?: string;
  readonly inactiveColor?: string;
  readonly borderColor?: string;
  readonly activeArrowColor?: string;
  readonly inactiveArrowColor?: string;
  readonly iconColor?: string;
}

interface PillProps extends PillColors {
  readonly active?: boolean;
  readonly label?: string;
  readonly children?: ReactNode | ((active: boolean) => ReactNode);
  readonly height?: number;
  readonly textSize?: number;
  readonly borderRadius?: number;
  readonly paddingHorizontal?: number;
  readonly iconComponent?: ComponentType<IconProps>;
  readonly flex?: number;
  readonly focusable?: boolean;
  /** Opens the caller's own chooser in place of the list of options. */
  readonly onOpen?: () => void;
  readonly selectPrompt?: ReactNode;
  readonly selectColumns?: number;
  readonly optionsIntroContent?: ReactNode;
  // For wide windows, where the options may open beside the pill.
  readonly selectContentWidth?: number;
  readonly showSelectOverlay?: boolean;
  readonly showSelectModal?: boolean;
}

/**
 * The undefined options are what tells the two kinds apart: a check of props.options settles which
 * onChange applies.
 */
interface TogglePillProps extends PillProps {
  readonly options?: undefined;
  readonly value?: unknown;
  readonly onChange?: (value: boolean) => void;
}

interface SelectPillProps<Option extends FilterPillOption> extends PillProps {
  readonly options: readonly Option[];
  readonly value?: FilterPillValue;
  readonly onChange?: (value: Option['value']) => void;
}

export type FilterPillProps<Option extends FilterPillOption = FilterPillOption> =
  | TogglePillProps
  | SelectPillProps<Option>;

/** Toggles a filter or, given options, opens the choice of them. */
export function FilterPill<Option extends FilterPillOption>(props: FilterPillProps<Option>) {
  const {
    options,
    value,
    textSize = 14,
    paddingHorizontal = 15,
    label,
    children,
    iconComponent: Icon,
  } = props;
  const [choosing, setChoosing] = useState(false);
  const inGroup = Boolean(use(FilterPillGroupContext)?.count);
  // An option whose value is null also matches an undefined or empty value, so an unset filter
  // shows that option's label.
  const selected = options?.find(
    (option) => option.value === value || (option.value === null && (value ?? '') === ''),
  );
  // The caller's active wins. Otherwise the value of the selected option decides by its
  // truthiness: with the null option chosen, or a value that is not among the options, the pill
  // stays inactive.
  const active = props.active ?? Boolean(options ? selected?.value : value);
  // Without options, active or value there is no state to announce, and the pill remains a plain
  // button to screen readers.
  const isToggle = !options && (props.active ?? value) !== undefined;
  const colors = usePillColors(props, { active, inGroup });

  // In a group the pill has to fit between the group's borders, 1 above and 1 below by default: 36
  // becomes 34. The hit slop then fills the touch height up to 44, which for 34 is 5 on either
  // side.
  const height = (props.height ?? 36) - (inGroup ? 2 : 0);
  const ownContent = typeof children === 'function' ? children(active) : children;
  // Decides whether the content stands bare or within a Text. A string child or a pill with a
  // label gets the Text; an element or function child without a label is drawn as it is.
  const hasOwnView = typeof children !== 'string' && !label && Boolean(children || !selected?.label);

  const press = () => {
    // Comes before the check for options, so a caller's chooser replaces the list even on a pill
    // that has options and shows the arrow.
    if (props.onOpen) return props.onOpen();
    // Tests props.options and not the destructured copy, because that narrows props to the toggle
    // kind, whose onChange takes a boolean.
    if (!props.options) return props.onChange?.(!value);
    dismissKeyboard();
    setChoosing(true);
  };

  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-expanded={options && !props.onOpen ? choosing : undefined}
        {...(isToggle && getToggleState(active))}
        focusable={props.focusable}
        hitSlop={{ top: Math.max(0, (44 - height) / 2), bottom: Math.max(0, (44 - height) / 2) }}
        onPress={press}
        style={({ pressed }) => [
          styles.pill,
          {
            flex: props.flex,
            height,
            borderWidth: inGroup ? 0 : 1,
            borderRadius: props.borderRadius ?? height / 2,
            paddingLeft: paddingHorizontal,
            paddingRight: paddingHorizontal + (options ? 20 : 0),
            backgroundColor: colors.bg,
            borderColor: colors.border,
          },
          pressed && styles.pressed,
        ]}
      >
        {Icon ? (
          <View style={[styles.icon, { width: textSize, height: textSize }]}>
            <Icon color={colors.icon} size={textSize} />
          </View>
        ) : null}
        {hasOwnView ? (
          ownContent
        ) : (
          <Text color={colors.label} numberOfLines={1} size={textSize} weight={500}>
            {ownContent || label || selected?.label}
          </Text>
        )}
        {options ? (
          <View style={styles.arrow}>
            <DropdownIcon color={colors.arrow} size={10} />
          </View>
        ) : null}
      </Pressable>
      {props.options && choosing ? (
        <SelectModal
          columns={props.selectColumns}
          onChange={(option) => props.onChange?.(option.value)}
          onClose={() => setChoosing(false)}
          options={props.options}
          optionsIntroContent={props.optionsIntroContent}
          prompt={props.selectPrompt}
          value={selected?.value}
        />
      ) : null}
    </>
  );
}

/**
 * An active pill takes its fallbacks from the inverted theme, and its border follows its
 * background unless the caller names a border colour.
 */
function usePillColors(own: PillColors, { active, inGroup }: { active: boolean; inGroup: boolean }) {
  const { theme, colors, invertedColors } = useTheme();
  if (active) {
    const bg = own.activeBg ?? invertedColors.bg;
    return {
      bg,
      border: own.borderColor ?? bg,
      label: own.activeColor ?? invertedColors.fg,
      arrow: own.activeArrowColor ?? invertedColors.semiMuted,
      icon: own.iconColor ?? invertedColors.muted,
    };
  }
  // Has no effect within a group, where an inactive pill is transparent even when it was given an
  // inactiveBg.
  const panel = own.inactiveBg ?? (theme === 'light' ? colors.panel1 : colors.panel2);
  return {
    bg: inGroup ? 'transparent' : panel,
    border: own.borderColor ?? 'transparent',
    label: own.inactiveColor ?? colors.offFg,
    arrow: own.inactiveArrowColor ?? colors.muted,
    icon: own.iconColor ?? colors.muted,
  };
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  icon: { marginRight: 6 },
  arrow: {
    position: 'absolute',
    top: 1,
    bottom: 0,
    right: 0,
    width: 40,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
