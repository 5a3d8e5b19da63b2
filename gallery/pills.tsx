import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterBarWrapper } from '@/ui/controls/FilterBarWrapper';
import { FilterPill, type FilterPillValue } from '@/ui/controls/FilterPill';
import { FilterPillGroup } from '@/ui/controls/FilterPillGroup';
import { PersistentlyHideableContent } from '@/ui/controls/PersistentlyHideableContent';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { SwitchInput } from '@/ui/controls/SwitchInput';
import { SwitchToggle, SwitchTogglePlain } from '@/ui/controls/SwitchToggle';
import { Tooltip } from '@/ui/controls/Tooltip';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { HorizontalScroller } from '@/ui/scrolling/HorizontalScroller';
import { HorizontalScrollGradients } from '@/ui/scrolling/scrollGradients';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Example } from './Example';
import { SPECIALTIES } from './samples';

const SORTS = [
  { value: null, label: 'Newest' },
  { value: 'loved', label: 'Most loved' },
  { value: 'near', label: 'Near me' },
];
const CHANNELS = [
  { value: 'email', label: 'Email' },
  { value: 'push', label: 'Push' },
] as const;

export function Pills() {
  const { colors } = useTheme();
  const [isPaid, setIsPaid] = useState(true);
  const [sort, setSort] = useState<FilterPillValue>(null);
  const [view, setView] = useState('Grid');
  const [isOn, setIsOn] = useState(false);
  const [channel, setChannel] = useState<'email' | 'push'>('email');
  const toggle = () => setIsOn(!isOn);

  return (
    <>
      <Example inRow name="filters">
        <FilterPill label="Paid" onChange={setIsPaid} value={isPaid} />
        <FilterPill iconComponent={NotableIcon} label="Notable" onChange={setIsPaid} value={!isPaid} />
        <FilterPill onChange={setSort} options={SORTS} selectPrompt="Sort by" value={sort} />
        <FilterPill height={24} label="Small" paddingHorizontal={10} textSize={12} value={false} />
      </Example>
      <Example name="filters that can be cleared">
        <FilterBarWrapper filtersActive={isPaid} onClear={() => setIsPaid(false)}>
          <FilterPill label="Paid" onChange={setIsPaid} value={isPaid} />
        </FilterBarWrapper>
      </Example>
      <Example inRow name="joined">
        <FilterPillGroup>
          {['Grid', 'List', 'Map'].map((name) => (
            <FilterPill key={name} label={name} onChange={() => setView(name)} value={view === name} />
          ))}
        </FilterPillGroup>
      </Example>
      <Example name="a strip of many">
        <View>
          <HorizontalScroller height={36} id="gallery-pills">
            <View style={styles.strip}>
              {SPECIALTIES.map((name, index) => (
                <FilterPill key={name} label={name} value={index === 1} />
              ))}
            </View>
          </HorizontalScroller>
          <HorizontalScrollGradients showLeft={false} />
        </View>
      </Example>
      <Example name="a strip of cards, and one without any">
        <HorizontalScroller
          getItemKey={String}
          height={70}
          id="gallery-cards"
          itemWidth={140}
          items={SPECIALTIES}
          renderItem={({ item }) => (
            <View style={[styles.card, { backgroundColor: colors.panel2 }]}>
              <Text>{item}</Text>
            </View>
          )}
        />
        <HorizontalScroller
          height={70}
          id="gallery-no-cards"
          itemWidth={140}
          items={[]}
          renderItem={String}
        />
      </Example>
      <Example name="switches">
        <View style={styles.column}>
          <View style={styles.whole}>
            <SwitchToggle
              accessibilityLabel="Show all"
              disabledThumbLabel="Hide all"
              enabled={isOn}
              enabledThumbLabel="Show all"
              onToggle={toggle}
              thumbIcon={SensitiveContentIcon}
            />
          </View>
          <SwitchToggle
            accessibilityLabel="Small"
            enabled={isOn}
            onToggle={toggle}
            thumbWidth={32}
            width={70}
          />
          <SwitchTogglePlain onChange={setChannel} options={CHANNELS} value={channel} width={180} />
          <SwitchInput onChange={setIsOn} value={isOn}>
            <Text size={16} style={styles.label}>
              Tell me when a magazine that I follow opens a call
            </Text>
          </SwitchInput>
        </View>
      </Example>
      <Example name="hints: below, and above at the window's edge">
        <View style={styles.hints}>
          <Tooltip
            bg={colors.panel2}
            placement="bottom"
            tip="Seen by members whom you have worked with."
            visible
          >
            <Text>Connections</Text>
          </Tooltip>
          <Tooltip bg={colors.panel2} placement="top" tip="Copied" visible width={90}>
            <Text>Link</Text>
          </Tooltip>
        </View>
      </Example>
      <PersistentlyHideableContent id="gallery-notice">
        {({ isVisible, onHide }) => (
          <Example name="a notice that stays away once it is dismissed">
            {isVisible ? (
              <SimpleButton height={36} onPress={onHide} style="outline" textSize={14}>
                Don't show this again
              </SimpleButton>
            ) : null}
          </Example>
        )}
      </PersistentlyHideableContent>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: 6 },
  column: { gap: 16, alignItems: 'flex-start' },
  whole: { alignSelf: 'stretch' },
  label: { flexShrink: 1 },
  card: { height: 60, marginRight: 10, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  hints: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 30,
    paddingLeft: 80,
    paddingBottom: 90,
  },
});
