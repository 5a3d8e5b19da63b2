import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { UsernameModal } from '@/features/profile-edit/UsernameModal';
import { Checkbox, CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { InputWithIcon } from '@/ui/controls/InputWithIcon';
import { NumberInput } from '@/ui/controls/NumberInput';
import { RequiredMarker } from '@/ui/controls/RequiredMarker';
import { SearchInput } from '@/ui/controls/SearchInput';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { SlugInput } from '@/ui/controls/SlugInput';
import { StartStepInput } from '@/ui/controls/StartStepInput';
import { Textarea } from '@/ui/controls/Textarea';
import { UsernameInput } from '@/ui/controls/UsernameInput';
import { AsteriskIcon } from '@/ui/icons/AsteriskIcon';
import { CityPinIcon } from '@/ui/icons/CityPinIcon';
import { useTheme } from '@/ui/theme/themes';

import { Example } from './Example';

const LONG_TEXT =
  'Editorial on the Atlantic coast, three looks, natural light.\nThe team meets at six in the morning at the lighthouse; the ferry back leaves at noon.';

export function Inputs() {
  const { colors } = useTheme();
  const [isRenaming, setIsRenaming] = useState(false);
  return (
    <>
      <Example name="fields with a label">
        <Field label="Name">
          <Input placeholder="First and last name" />
        </Field>
        <Field helpArticleId="16-what-is-pelgra" label="Email" sectionTitle="Contact">
          <Input defaultValue="mirela@example.com" type="email" />
        </Field>
        <Field label="At most 12 characters">
          <Input defaultValue="Harbour" maxLength={12} />
        </Field>
        <Field label="Password">
          <Input defaultValue="not a secret" type="password" />
        </Field>
        <Field label="Refused">
          <Input defaultValue="mirela at example" error="This is no address" type="email" />
        </Field>
        <Field label="Read only">
          <Input readOnly value="maximiliana.constanza.de-la-fuente@a-very-long-host.example.com" />
        </Field>
      </Example>
      <Example name="many lines: empty, grown, refused">
        <Field label="Message">
          <Textarea maxHeight={160} minHeight={96} placeholder="Write a message..." />
        </Field>
        <Field>
          <Textarea accessibilityLabel="Brief" defaultValue={LONG_TEXT} />
        </Field>
        <Textarea accessibilityLabel="Refused brief" defaultValue="Too short" error />
      </Example>
      <Example name="search">
        <SearchInput accessibilityLabel="Search members" />
      </Example>
      <Example name="search with a text">
        <SearchInput accessibilityLabel="Search works" defaultValue="analogue portraits" />
      </Example>
      <Example name="number">
        <NumberInput accessibilityLabel="Rate" defaultValue={450} hasDecimal />
      </Example>
      <Example name="with an icon">
        <InputWithIcon
          accessibilityLabel="City"
          icon={<CityPinIcon color={colors.muted} size={20} />}
          placeholder="City"
        />
      </Example>
      <Example name="slug, username">
        <View style={styles.column}>
          <SlugInput defaultValue="Summer Stories" />
          <UsernameInput defaultValue="mirelapetrosian" />
          <SimpleButton onPress={() => setIsRenaming(true)} style="outline">
            Change username
          </SimpleButton>
        </View>
        {isRenaming ? <UsernameModal onClose={() => setIsRenaming(false)} slug="mirelapetrosian" /> : null}
      </Example>
      <Example name="the wizards' fields">
        <StartStepInput icon={<AsteriskIcon color={colors.muted} size={24} />} placeholder="Your name" />
      </Example>
      <Example name="the wizards' fields, refused">
        <StartStepInput defaultValue="M" error />
      </Example>
      <Example inRow name="required marker, checkboxes">
        <RequiredMarker textSize={12} />
        <Checkbox />
        <Checkbox checked />
        <Checkbox checked selectedBg="solid" />
        <Checkbox checked selectedBg="transparent" thin />
      </Example>
      <Example name="checkbox with a label of several lines">
        <CheckboxWithLabel checked>
          I am 18 or older, and I have the right to publish these photographs on behalf of everyone in them.
        </CheckboxWithLabel>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({ column: { gap: 8 } });
