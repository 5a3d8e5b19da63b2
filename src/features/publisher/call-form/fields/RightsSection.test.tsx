import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { Form } from '@/ui/controls/Form';

import { renderInScreen } from '../../../../../test/renderInScreen';
import { getHeldValues, type HeldCallValues } from '../edit/callFormValues';
import { RightsSection } from './RightsSection';

const call = {
  id: 5,
  exclusivityRequired: true,
  exclusivityReleaseDays: 90,
  autoRejectDays: 30,
} as SubmissionCategory;

function open(changes: Partial<SubmissionCategory> = {}) {
  let latest: HeldCallValues | undefined;
  const shown = { ...call, ...changes };
  function Section() {
    const [held, setHeld] = useState(() => getHeldValues(shown));
    latest = held;
    return (
      <Form defaultValues={shown} onSubmit={() => {}}>
        <RightsSection call={shown} held={held} hold={(choices) => setHeld({ ...held, ...choices })} />
      </Form>
    );
  }
  renderInScreen(<Section />);
  return () => latest;
}

test('exclusivity begins anew with thirty days', () => {
  const getLatest = open();
  screen.getByText('90 days');
  screen.getByText('30 days'); // no usual choice, but the call's own

  const press = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));
  press('No, Exclusivity required');
  expect(getLatest()).toMatchObject({ exclusivityRequired: false, exclusivityReleaseDays: null });
  expect(screen.queryByText('90 days')).toBeNull();
  press('Yes, Exclusivity required');
  expect(getLatest()).toMatchObject({ exclusivityRequired: true, exclusivityReleaseDays: 30 });
});

test('days that nobody chose yet don’t look chosen', () => {
  open({ exclusivityReleaseDays: null, autoRejectDays: null as never });
  const shown = screen.getAllByRole('combobox').map(({ textContent }) => textContent);
  expect(shown).toEqual(['Select an option', 'Select an option']);
});
