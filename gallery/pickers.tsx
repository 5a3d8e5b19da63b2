import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CityAutocomplete } from '@/domain/places/CityAutocomplete';
import { StartStepCityInput } from '@/domain/places/StartStepCityInput';
import { PrimarySpecialtyAutocomplete } from '@/features/people/specialties/PrimarySpecialtyAutocomplete';
import { SpecialtySelector } from '@/features/people/specialties/SpecialtySelector';
import { ChoiceButton } from '@/ui/controls/ChoiceButton';
import { DraggableGrid } from '@/ui/controls/DraggableGrid';
import { CalendarIcon } from '@/ui/icons/CalendarIcon';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Example } from './Example';

const ignore = () => {};

export function Pickers() {
  const { colors } = useTheme();
  return (
    <>
      <Example name="cities, in a sheet">
        <CityAutocomplete onChange={ignore} />
      </Example>
      <Example name="what somebody does">
        <PrimarySpecialtyAutocomplete defaultValue="Model" onChange={ignore} />
      </Example>
      <Example name="blocks to bring into order; the third keeps its place">
        <Blocks />
      </Example>
      <Example name="answers, which slide in one after the other">
        <View style={styles.answers}>
          {['Yes, for this project', 'Not yet'].map((label, index) => (
            <SlideIn delay={index * 400} direction="up" key={label} amount={20}>
              <ChoiceButton
                icon={<CalendarIcon color={colors.muted} size={24} />}
                label={label}
                selected={index === 0}
                sublabel="You can change your answer until the first day of the shoot."
              />
            </SlideIn>
          ))}
        </View>
      </Example>
      <Example name="a page of specialties">
        <Specialties />
      </Example>
      <Example name="the wizards' field for a city">
        <StartStepCityInput onChange={ignore} placeholder="Where you're located" />
        <View style={styles.room} />
      </Example>
    </>
  );
}

function Specialties() {
  const [specialty, setSpecialty] = useState('Photographer');
  return <SpecialtySelector onChange={setSpecialty} optionSet="signup" specialty={specialty} />;
}

function Blocks() {
  const [items, setItems] = useState(() =>
    [1, 2, 3, 4, 5, 6, 7].map((key) => ({ key, disabledDrag: key === 3, disabledReSorted: key === 3 })),
  );
  const { colors } = useTheme();
  return (
    <DraggableGrid
      data={items}
      numColumns={3}
      onDragRelease={setItems}
      renderItem={({ key, disabledDrag }) => (
        <View style={[styles.block, { backgroundColor: disabledDrag ? colors.panel2 : colors.accent }]}>
          <Text color={colors.fg} size={24} weight={600}>
            {String(key)}
          </Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  answers: { gap: 10 },
  room: { height: 260 }, // for the suggestions
  block: { width: '92%', height: '92%', borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
});
