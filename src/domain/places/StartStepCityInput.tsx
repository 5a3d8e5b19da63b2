import { type ComponentProps, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, type TextStyle, View } from 'react-native';

import { dismissKeyboard } from '@/platform/keyboard';
import { useAppInsets } from '@/platform/safeArea';
import { startStepBoxStyle } from '@/ui/controls/StartStepInput';
import { useRested } from '@/ui/controls/useRested';
import { CityPinIcon } from '@/ui/icons/CityPinIcon';
import { AutoScroll } from '@/ui/scrolling/AutoScroll';
import { useScrollContext } from '@/ui/scrolling/ScrollContext';
import { useTheme } from '@/ui/theme/themes';

import { CityAutocomplete } from './CityAutocomplete';
import type { CityDetail } from './citySearch';

const DELAY = 100;
const SPACE_ABOVE = 70;

type CityAutocompleteProps = ComponentProps<typeof CityAutocomplete>;

interface StartStepCityInputProps extends Pick<CityAutocompleteProps, 'defaultValue' | 'onChange'> {
  readonly forceError?: boolean;
  readonly style?: StyleProp<TextStyle>;
  readonly placeholder?: string;
  readonly autoFocus?: boolean;
  readonly onSubmitEditing?: () => void;
}

/** The wizards' city field. While it is in use, it stands high enough for its suggestions. */
export function StartStepCityInput(props: StartStepCityInputProps) {
  const { defaultValue, onChange, forceError, style, placeholder, autoFocus, onSubmitEditing } = props;
  const inputRef = useRef<TextInput>(null);
  const [city, setCity] = useState(defaultValue);
  const [picked, setPicked] = useState(0);
  const [isOverwritten, setIsOverwritten] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const [hadFocus] = useRested(isFocused, DELAY); // pressing a button takes the focus away first
  const { scrollHandleRef } = useScrollContext();
  const { top } = useAppInsets();
  const { colors } = useTheme();

  const scrollToTop = () => scrollHandleRef.current?.scrollTo({ x: 0, y: 0 });

  /** The wizard must not go on with the last city while the field says something else. */
  const changeText = (text: string) => {
    const isOther = Boolean(city) && text !== city?.displayName;
    if (isOther === isOverwritten) return;
    setIsOverwritten(isOther);
    onChange(isOther ? null : (city as CityDetail));
  };

  return (
    <View>
      <AutoScroll delay={DELAY} enabled={isFocused} top={top + SPACE_ABOVE} verticalOnly>
        <CityAutocomplete
          autoFocus={autoFocus && picked === 0}
          defaultValue={city}
          error={forceError}
          inputRef={inputRef}
          inputStyle={[
            startStepBoxStyle,
            styles.input,
            {
              backgroundColor: colors.lightInputBg,
              borderColor: colors.lightInputBg,
              color: colors.lightInputFg,
            },
            style,
          ]}
          key={picked}
          onChange={(newCity) => {
            setCity(newCity);
            setIsOverwritten(false);
            onChange(newCity);
            if (newCity) {
              dismissKeyboard(); // the wizard's button lies under it
              // Built afresh, the field shows the city's own name. Without a city, it keeps the text and what went wrong.
              setTimeout(() => setPicked((count) => count + 1), DELAY);
            }
            scrollToTop();
          }}
          onChangeFocus={(focused: boolean) => {
            setIsFocused(focused);
            if (!focused) scrollToTop();
          }}
          onChangeText={changeText}
          onCleared={() => {
            if (hadFocus) inputRef.current?.focus();
          }}
          onSubmitEditing={onSubmitEditing}
          placeholder={placeholder}
          renderInModal={false}
        />
        <View style={styles.icon}>
          <CityPinIcon color={colors.muted} size={28} />
        </View>
      </AutoScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  input: { paddingLeft: 50 },
  icon: {
    position: 'absolute',
    top: 0,
    left: 12,
    height: 55,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
