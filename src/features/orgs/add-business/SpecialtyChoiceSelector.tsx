import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ProfileAccountType } from '@/core/vocabulary/enums';
import type { SpecialtyOption } from '@/domain/specialties/specialties';
import { OtherSpecialtyAutocomplete } from '@/features/people/specialties/OtherSpecialtyAutocomplete';
import { BasicChoiceButton } from '@/ui/controls/BasicChoiceButton';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';

interface SpecialtyChoiceSelectorProps {
  /** Whose specialties the search offers. */
  readonly accountType: ProfileAccountType;
  readonly specialties: readonly SpecialtyOption[];
  /** What the search offers instead. */
  readonly otherSpecialties?: readonly SpecialtyOption[];
  readonly defaultVal?: string | null;
  readonly defaultLabel?: string | null;
  readonly matchSelectedOnLabel?: boolean;
  readonly onSelect: (value: string) => void;
}

/** The usual answers, and a search for any other. Each counts at once. */
export function SpecialtyChoiceSelector(props: SpecialtyChoiceSelectorProps) {
  const { accountType, specialties, otherSpecialties, matchSelectedOnLabel, onSelect } = props;
  const { defaultVal = null, defaultLabel } = props;
  const [chosen, setChosen] = useState(() =>
    defaultVal ? { value: defaultVal, label: defaultLabel || defaultVal } : null,
  );
  const isChosen = ({ value, label }: SpecialtyOption) =>
    value === chosen?.value || (matchSelectedOnLabel === true && label === chosen?.label);

  function choose(option: SpecialtyOption) {
    setChosen(option);
    onSelect(option.value);
  }

  const chooseWritten = (text: string) =>
    choose(specialties.find(({ label }) => label === text) ?? { value: text, label: text });

  return (
    <View style={styles.list}>
      {chosen && !specialties.some(isChosen) ? (
        <SlideIn>
          <Choice isSelected label={chosen.label} onPress={() => choose(chosen)} />
        </SlideIn>
      ) : null}
      {specialties.map((option) => (
        <Choice
          isSelected={isChosen(option)}
          key={option.value}
          label={option.label}
          onPress={() => choose(option)}
        />
      ))}
      <View style={styles.other}>
        <Text center size={18} weight={600}>
          {t('somethingElseQuestion')}
        </Text>
        <OtherSpecialtyAutocomplete
          accountType={accountType}
          key={chosen?.value}
          onSelect={(text) => text.trim() && chooseWritten(text.trim())}
          options={otherSpecialties}
          usual={specialties.map(({ label }) => label)}
        />
      </View>
    </View>
  );
}

interface ChoiceProps {
  readonly label: string;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

function Choice({ label, isSelected, onPress }: ChoiceProps) {
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <BasicChoiceButton label={label} selected={isSelected} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  other: { gap: 15, marginTop: 20 },
  pressed: { opacity: 0.75 },
});
