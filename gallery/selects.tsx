import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Autocomplete } from '@/ui/controls/Autocomplete';
import { CheckboxInput } from '@/ui/controls/CheckboxInput';
import { CheckboxSelect } from '@/ui/controls/CheckboxSelect';
import { DateSelect } from '@/ui/controls/DateSelect';
import { EditableSetting } from '@/ui/controls/EditableSetting';
import { Field } from '@/ui/controls/Field';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';
import { Select } from '@/ui/controls/Select';

import { Example } from './Example';
import { findSpecialties, SPECIALTIES } from './samples';

const TEAM_SIZES = [
  { value: 1, label: 'Just me' },
  { value: 5, label: '2 to 5' },
  { value: 20, label: 'More' },
];
const PRIVACY = [
  { value: 'public', label: 'Everybody' },
  { value: 'members_only', label: 'Members' },
  {
    value: 'connections_only',
    label: 'Only members with whom you have worked on a published project before',
  },
];
const options = SPECIALTIES.map((label) => ({ value: label, label }));

export function Selects() {
  const [username, setUsername] = useState('mirelapetrosian');
  return (
    <>
      <Example name="drop-downs">
        <View style={styles.column}>
          <Select accessibilityLabel="Specialty" options={options} prompt="What do you do?" />
          <Select
            accessibilityLabel="Second specialty"
            columns={2}
            defaultValue="Wardrobe Stylist"
            options={options.map((option, index) => ({ ...option, disabled: index === 0 }))}
          />
          <Select accessibilityLabel="Refused specialty" error options={options} />
        </View>
      </Example>
      <Example name="date">
        <DateSelect defaultValue="2024-09-30" startYear="-5" />
      </Example>
      <Example name="date, empty and refused">
        <DateSelect allowEmpty error />
      </Example>
      <Example name="segments">
        <View style={styles.column}>
          <SegmentedSelect defaultValue={5} options={TEAM_SIZES} />
          <SegmentedSelect error height={36} options={TEAM_SIZES} />
        </View>
      </Example>
      <Example name="one of several">
        <RadioSelect defaultValue="members_only" options={PRIVACY} wrapOption />
      </Example>
      <Example name="one of several, in a row and refused">
        <RadioSelect error inline options={TEAM_SIZES} />
      </Example>
      <Example name="any of several">
        <CheckboxSelect defaultValue={['public']} options={PRIVACY} />
      </Example>
      <Example name="a single checkbox">
        <CheckboxInput onChange={() => {}}>Tell me about new calls</CheckboxInput>
      </Example>
      <View style={styles.above}>
        <Example name="suggestions in place">
          <Field label="Specialty">
            <Autocomplete
              getItems={findSpecialties}
              getItemsOnFocus
              onChange={() => {}}
              placeholder="Photographer"
            />
          </Field>
        </Example>
      </View>
      <Example name="suggestions in a sheet">
        <Field label="Skill">
          <Autocomplete
            getItems={findSpecialties}
            initialItem="Retoucher"
            modalPrompt="What else do you do?"
            onChange={() => {}}
            renderInModal
          />
        </Field>
      </Example>
      <Example name="settings">
        <EditableSetting
          label="Username"
          onSave={(value: string) => setUsername(value)}
          required
          value={username}
        />
        <EditableSetting label="Phone" onSave={() => {}} value={null} />
        <EditableSetting
          label="Email for messages from magazines"
          value="maximiliana.constanza@a-very-long-host.example.com"
        />
      </Example>
    </>
  );
}

const styles = StyleSheet.create({ column: { gap: 8 }, above: { zIndex: 1 } });
