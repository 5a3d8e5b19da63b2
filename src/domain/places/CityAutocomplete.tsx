import { type ComponentProps, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { Autocomplete } from '@/ui/controls/Autocomplete';
import { useOpenPart, useWaitFor } from '@/ui/controls/openParts';
import { ImageAsset } from '@/ui/media/ImageAsset';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { type CityDetail, type CitySuggestion, fetchCityDetail, fetchCitySuggestions } from './citySearch';

const FAILURE = 'citySearchGenericError';

/** Its key among the texts. */
type Problem = typeof FAILURE | 'noResults';

type AutocompleteProps = ComponentProps<typeof Autocomplete<CitySuggestion>>;

interface CityAutocompleteProps extends Pick<
  AutocompleteProps,
  | 'id'
  | 'error'
  | 'placeholder'
  | 'inputStyle'
  | 'inputRef'
  | 'autoFocus'
  | 'onChangeFocus'
  | 'onChangeText'
  | 'onSubmitEditing'
  | 'onCleared'
> {
  readonly defaultValue?: { readonly displayName: string } | null;
  /** Told null when there is no city any more, and undefined when the picked one could not be looked up. */
  readonly onChange: (city: CityDetail | null | undefined) => void;
  readonly renderInModal?: boolean;
}

/** A field that finds cities all over the world. */
export function CityAutocomplete(props: CityAutocompleteProps) {
  const {
    defaultValue,
    onChange,
    placeholder = getDefaultPlaceholder(),
    renderInModal,
    ...fieldProps
  } = props;
  const [problem, setProblem] = useState<Problem | null>(null);
  const latest = useRef({ search: 0, pick: 0 });
  const waitFor = useWaitFor();
  const [lostPick, setLostPick] = useState<CitySuggestion | null>(null);
  const { width } = useWindowDimensions();
  const inModal = renderInModal ?? isMobileWidth(width);

  const getItems = async (text: string) => {
    const search = ++latest.current.search;
    setProblem(null);
    if (!text) return [];

    const { result, hasFailed } = await settle(fetchCitySuggestions(text));
    if (search === latest.current.search) {
      if (hasFailed) setProblem(FAILURE);
      // A sheet drops its text when it closes: the field below has nothing to do with it.
      else if (!inModal && result?.length === 0) setProblem('noResults');
    }
    return result ?? [];
  };

  /** Gives `false` when the city could not be looked up. */
  const pick = async (item: CitySuggestion | null) => {
    const id = ++latest.current.pick;
    setLostPick(null);
    if (!item) {
      onChange(null);
      return true;
    }

    setProblem(null);
    const { result, hasFailed } = await settle(fetchCityDetail(item.value));
    if (id !== latest.current.pick) return true;
    if (hasFailed) {
      setProblem(FAILURE);
      setLostPick(item);
    }
    onChange(result);
    return !hasFailed;
  };
  useOpenPart(lostPick !== null, () => pick(lostPick)); // the field still shows it

  return (
    <View>
      <Autocomplete
        {...fieldProps}
        accessibilityLabel={props.placeholder ?? t('enterCityName')}
        extraMenuContent={problem ? <SearchProblem problem={problem} /> : <Attribution />}
        getItems={getItems}
        initialItem={defaultValue && { value: defaultValue.displayName, label: defaultValue.displayName }}
        itemToString={getItemText}
        modalPrompt={t(problem ?? 'selectACity')}
        onChange={(item) => waitFor(pick(item))}
        placeholder={placeholder}
        renderInModal={inModal}
      />
      {problem ? (
        <View style={styles.problem}>
          <SearchProblem problem={problem} />
        </View>
      ) : null}
    </View>
  );
}

async function settle<TResult>(answer: Promise<TResult>): Promise<{ result?: TResult; hasFailed: boolean }> {
  try {
    return { result: await answer, hasFailed: false };
  } catch (error) {
    console.error('City search failed', error);
    return { hasFailed: true };
  }
}

function getItemText(item: CitySuggestion | null): string {
  return item ? item.label.replace(/, USA$/, '') : '';
}

/** Browsers fill in addresses wherever they read "city"; these joiners, which nobody sees, keep them out. */
function getDefaultPlaceholder(): string {
  return Array.from(t('enterCityName'), (character) => `${character}\u200d`).join('');
}

function SearchProblem({ problem }: { readonly problem: Problem }) {
  const { colors } = useTheme();
  return <Text color={problem === FAILURE ? colors.errorBg : colors.mutedText}>{t(problem)}</Text>;
}

/** The place search asks for this mark beside its results. */
function Attribution() {
  const { theme } = useTheme();
  return (
    <View style={styles.attribution}>
      <ImageAsset
        accessibilityLabel={t('poweredByGoogle')}
        height={16}
        name={theme === 'light' ? 'poweredByGoogleLight' : 'poweredByGoogleDark'}
        width={104}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  problem: { marginTop: 10 },
  attribution: { alignItems: 'flex-end', paddingVertical: 5, paddingHorizontal: 10 },
});
