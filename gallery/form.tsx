import { useState } from 'react';

import { isValidEmail } from '@/core/texts/strings';
import { Autocomplete } from '@/ui/controls/Autocomplete';
import { CheckboxInput } from '@/ui/controls/CheckboxInput';
import { CheckboxSelect } from '@/ui/controls/CheckboxSelect';
import { DateSelect } from '@/ui/controls/DateSelect';
import { Field, FormSection } from '@/ui/controls/Field';
import { CustomInput, Form, type FormValues } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { NumberInput } from '@/ui/controls/NumberInput';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';
import { Select } from '@/ui/controls/Select';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { SlugInput } from '@/ui/controls/SlugInput';
import { SubmitButton } from '@/ui/controls/SubmitButton';
import { SwitchInput } from '@/ui/controls/SwitchInput';
import { Textarea } from '@/ui/controls/Textarea';
import { FormModal } from '@/ui/dialogs/FormModal';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { Text } from '@/ui/theme/Text';

import { Example } from './Example';
import { findSpecialties } from './samples';

const toOptions = (...labels: string[]) => labels.map((label) => ({ value: label, label }));

/** Every kind of input in one form, as members meet them. */
export function FormPage() {
  const [sent, setSent] = useState<FormValues | null>(null);
  const [isModalOpen, setIsModalOpen] = useState(false);
  const [isDirty, setIsDirty] = useState(false);

  const submit = (values: FormValues) => {
    const marks = judge(values);
    if (Object.values(marks).some(Boolean)) return marks;
    setSent(values);
    showActionFeedback({ type: 'info', message: 'Sent' });
    return null;
  };

  return (
    <>
      <Form defaultValues={{ days: [], isPaid: false }} onSubmit={submit}>
        <Fields />
        <SubmitButton />
      </Form>
      {sent ? <Text testID="sent">{JSON.stringify(sent, null, 2)}</Text> : null}
      <Example name="over the whole screen">
        <SimpleButton onPress={() => setIsModalOpen(true)} style="outline">
          Open form
        </SimpleButton>
      </Example>
      {isModalOpen ? (
        <FormModal
          defaultValues={{ days: [], isPaid: false }}
          isDirty={isDirty}
          onChange={() => setIsDirty(true)}
          onClose={() => {
            setIsDirty(false);
            setIsModalOpen(false);
          }}
          onSubmit={submit}
          submitLabel="Send"
          title="New Project"
        >
          <Fields />
        </FormModal>
      ) : null}
    </>
  );
}

function judge({ name, email, team, idea, days }: FormValues) {
  return {
    name: !name,
    email: typeof email !== 'string' || !isValidEmail(email),
    idea: !idea,
    team: !team,
    days: Array.isArray(days) && days.length === 0,
  };
}

function Fields() {
  return (
    <>
      <FormSection title="Project">
        <Field label="Project name">
          <Input name="name" />
        </Field>
        <Field label="Address">
          <SlugInput name="slug" />
        </Field>
        <Field label="Idea">
          <Textarea minHeight={96} name="idea" />
        </Field>
        <Field label="Genre">
          <Select name="genre" options={toOptions('Fashion', 'Portrait', 'Beauty')} prompt="Genre" />
        </Field>
        <Field label="First day">
          <DateSelect allowEmpty name="firstDay" />
        </Field>
      </FormSection>
      <FormSection title="Team">
        <Field label="Email">
          <Input name="email" type="email" />
        </Field>
        <Field label="Looking for">
          <CustomInput name="specialty">
            {({ onChange, error }) => (
              <Autocomplete error={error} getItems={findSpecialties} onChange={onChange} renderInModal />
            )}
          </CustomInput>
        </Field>
        <Field label="Team size">
          <SegmentedSelect name="team" options={toOptions('Small', 'Medium', 'Large')} />
        </Field>
        <Field label="Who may see it">
          <RadioSelect name="privacy" options={toOptions('Everybody', 'Members')} />
        </Field>
        <Field label="Days">
          <CheckboxSelect name="days" options={toOptions('Weekdays', 'Weekends')} />
        </Field>
        <Field label="Budget">
          <NumberInput name="budget" />
        </Field>
        <Field>
          <CustomInput name="isPaid">
            {({ onChange }) => (
              <SwitchInput accessibilityLabel="Paid" defaultValue={false} onChange={onChange}>
                <Text size={16}>Everybody is paid</Text>
              </SwitchInput>
            )}
          </CustomInput>
        </Field>
        <Field>
          <CustomInput name="isRemote">
            {({ onChange }) => <CheckboxInput onChange={onChange}>Parts can be done remotely</CheckboxInput>}
          </CustomInput>
        </Field>
      </FormSection>
    </>
  );
}
