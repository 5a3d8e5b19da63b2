import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { dismissKeyboard } from '@/platform/keyboard';
import { ClearButton } from '@/ui/controls/ClearButton';
import { IconButton } from '@/ui/controls/IconButton';
import { Input } from '@/ui/controls/Input';
import { FilterAndSortIcon } from '@/ui/icons/FilterAndSortIcon';
import { SearchIcon2 } from '@/ui/icons/SearchIcon2';
import { useTheme } from '@/ui/theme/themes';

interface WorkSearchBoxProps {
  /** What is searched for. */
  readonly text: string;
  /** The search also goes by a photo, which the text only adds to. */
  readonly hasSample: boolean;
  readonly onSubmit: (text: string) => void;
  readonly onOpenFilters: () => void;
}

/** Takes the words of a photo search; they count once the return key sends them. */
export function WorkSearchBox({ text, hasSample, onSubmit, onOpenFilters }: WorkSearchBoxProps) {
  const { colors } = useTheme();
  const inputRef = useRef<TextInput>(null);
  const [typed, setTyped] = useState(text);
  const [searched, setSearched] = useState(text);
  const [isFocused, setIsFocused] = useState(false);
  if (text !== searched) {
    setSearched(text);
    setTyped(text);
  }

  const isIdle = !text && !hasSample;
  const isLight = isFocused || typed !== '';
  const background = isLight ? colors.lightInputBg : hasSample ? colors.dividerTranslucent : colors.inputBg;
  const iconColor = isLight ? colors.muted : colors.semiMuted;

  const submit = () => {
    if (typed.trim()) dismissKeyboard();
    onSubmit(typed);
  };
  const clear = () => {
    setTyped('');
    inputRef.current?.focus();
  };

  return (
    <View>
      <Input
        autoCapitalize="none"
        autoFocus={isIdle}
        className={[
          styles.input,
          { backgroundColor: background, borderColor: 'transparent' },
          isLight && { color: colors.lightInputFg },
        ]}
        inputRef={inputRef}
        key={String(isIdle)} // asks for words again once there is nothing left to look for
        onBlur={() => setIsFocused(false)}
        onChange={setTyped}
        onFocus={() => setIsFocused(true)}
        onSubmitEditing={submit}
        placeholder={t(hasSample ? 'addToPhotoSearchPlaceholder' : 'photoSearchPlaceholder')}
        placeholderTextColor={isLight ? colors.mutedText : colors.semiMuted}
        returnKeyType="search"
        type="search"
        value={typed}
      />
      <View style={styles.searchIcon}>
        <SearchIcon2 color={iconColor} size={18} />
      </View>
      <View style={styles.buttons}>
        {typed ? <ClearButton color={iconColor} onPress={clear} size={14} /> : null}
        <View
          style={[styles.divider, { backgroundColor: isLight ? colors.lightInputPlaceholder : colors.muted }]}
        />
        <IconButton
          box={36}
          color={iconColor}
          icon={FilterAndSortIcon}
          label={t('filterPhotos')}
          onPress={onOpenFilters}
          size={20}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  input: { height: 42, paddingLeft: 44, paddingRight: 75, borderRadius: 21 },
  searchIcon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 15,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  buttons: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  divider: { width: StyleSheet.hairlineWidth, height: 20, marginLeft: 4 },
});
