import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';

import { slugFrom } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { dismissKeyboard } from '@/platform/keyboard';
import { Input } from '@/ui/controls/Input';
import { useTypedText } from '@/ui/controls/openParts';
import { useSearchField } from '@/ui/controls/useSearchField';
import { GenreIcon } from '@/ui/icons/GenreIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ClearButton } from './ClearButton';
import type { ContentCategorySuggestion } from './combineAndRankSuggestions';
import { ContentCategoryMenu } from './ContentCategoryMenu';
import { useSearchResultsFetcher } from './useSearchResultsFetcher';

interface ContentCategoryAutocompleteProps {
  readonly id: string;
  /** In ranked order. */
  readonly suggestions: readonly ContentCategorySuggestion[];
  readonly excludeSlugs?: readonly string[];
  readonly initialSearch?: string;
  /** Whether the menu is open; the owner decides. */
  readonly open: boolean;
  readonly onChangeOpen: (open: boolean) => void;
  readonly onSelectResult: (result: ContentCategorySuggestion) => void;
  /** Offers the typed text as a new keyword. */
  readonly allowNewCategory?: boolean;
  readonly placeholder?: string;
  readonly placeholderTextColor?: string;
  /** Of the menu. */
  readonly maxHeight?: number;
  readonly inputTextSize?: number;
  readonly showCancel?: boolean;
  readonly autoFocus?: boolean;
  readonly inputRef?: Ref<TextInput>;
}

/** A search box for genres and keywords. */
export function ContentCategoryAutocomplete(props: ContentCategoryAutocompleteProps) {
  const {
    id,
    suggestions,
    excludeSlugs = [],
    open,
    onChangeOpen,
    maxHeight = 200,
    inputTextSize = 16,
  } = props;
  const { colors } = useTheme();
  const fieldRef = useRef<TextInput>(null);
  const [hasChoice, setHasChoice] = useState(false);
  const { req, refresh } = useSearchResultsFetcher({ suggestions, excludeSlugs });
  const field = useSearchField({ initialText: props.initialSearch, open, onChangeOpen, search: refresh });
  const { text } = field;
  useImperativeHandle(props.inputRef, () => fieldRef.current as TextInput, []);

  const found = req.data ?? [];
  const newKeyword =
    props.allowNewCategory && req.data && !req.loading
      ? getNewKeyword(text, [...found.flatMap(getSlugs), ...excludeSlugs])
      : null;

  const chooseNothing = () => {
    setHasChoice(false);
    field.setIsOpen(false);
    onChangeOpen(false);
  };
  const select = (result: ContentCategorySuggestion) => {
    setHasChoice(true);
    field.setIsOpen(false);
    props.onSelectResult(result);
  };
  const takeTyped = () => {
    const slug = slugFrom(text);
    if (excludeSlugs.includes(slug)) {
      field.putText('');
      return true;
    }
    const known = suggestions.find((suggestion) => getSlugs(suggestion).includes(slug));
    const result = known ?? (props.allowNewCategory ? getNewKeyword(text, []) : null);
    if (result) select(result);
    return result !== null;
  };
  const isMarked = useTypedText(text, {
    isOpen: text.trim() !== '' && !hasChoice,
    take: takeTyped,
    inputRef: fieldRef,
  });
  const clear = () => {
    field.putText('');
    if (hasChoice) chooseNothing();
    else if (open) fieldRef.current?.focus();
  };
  const cancel = () => {
    dismissKeyboard();
    field.putText('');
    chooseNothing();
  };

  return (
    <View nativeID={id}>
      <View style={styles.row}>
        <View style={styles.field}>
          <Input
            autoCapitalize="none"
            autoComplete="off"
            autoCorrect={false}
            autoFocus={props.autoFocus}
            className={[styles.input, { fontSize: inputTextSize, backgroundColor: colors.panel1 }]}
            error={isMarked}
            inputRef={fieldRef}
            nativeID={`${id}-input`}
            onBlur={field.blur}
            onChange={field.changeText}
            onFocus={() => field.focus()}
            onSubmitEditing={() => {}}
            placeholder={props.placeholder ?? t('enterAGenre')}
            placeholderTextColor={props.placeholderTextColor ?? colors.semiMuted}
            returnKeyType="search"
            type="search"
            value={text}
          />
          <View style={styles.icon}>
            <GenreIcon color={colors.muted} size={18} />
          </View>
          {text ? (
            <View style={styles.clear}>
              <ClearButton onPress={clear} />
            </View>
          ) : null}
        </View>
        {open && props.showCancel !== false ? (
          <Pressable accessibilityRole="button" hitSlop={10} onPress={cancel} style={styles.cancel}>
            <Text color={colors.semiMuted} size={14} weight={500}>
              {t('cancel')}
            </Text>
          </Pressable>
        ) : null}
      </View>
      {field.isOpen ? (
        <ContentCategoryMenu
          maxHeight={maxHeight}
          onSelect={select}
          onTouch={field.touchMenu}
          req={req}
          results={newKeyword ? [...found, newKeyword] : found}
        />
      ) : null}
    </View>
  );
}

/** Its own, and that of its name: "Teen & Kids Fashion" is "teen-and-kids-fashion". */
const getSlugs = ({ slug, label }: ContentCategorySuggestion) => [slug, slugFrom(label)];

function getNewKeyword(text: string, knownSlugs: readonly string[]): ContentCategorySuggestion | null {
  const slug = slugFrom(text);
  if (!slug || knownSlugs.includes(slug)) return null;
  return { slug, label: getContentCategoryTitleFromSlug(text), postsPerMonth: null, isNew: true };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  cancel: { paddingHorizontal: 12 },
  field: { flex: 1 },
  input: { paddingLeft: 40, paddingRight: 44 },
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 12,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  clear: { position: 'absolute', top: 0, right: 20, bottom: 0, justifyContent: 'center' },
});
