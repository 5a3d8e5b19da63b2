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

test('exclusivity begins anew with thirty days', () => {
  let latest: HeldCallValues | undefined;
  function Section() {
    const [held, setHeld] = useState(() => getHeldValues(call));
    latest = held;
    return (
      <Form defaultValues={call} onSubmit={() => {}}>
        <RightsSection call={call} held={held} hold={(changes) => setHeld({ ...held, ...changes })} />
      </Form>
    );
  }
  renderInScreen(<Section />);
  screen.getByText('90 days');
  screen.getByText('30 days'); // no usual choice, but the call's own

  const press = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));
  press('No, Exclusivity required');
  expect(latest).toMatchObject({ exclusivityRequired: false, exclusivityReleaseDays: null });
  expect(screen.queryByText('90 days')).toBeNull();
  press('Yes, Exclusivity required');
  expect(latest).toMatchObject({ exclusivityRequired: true, exclusivityReleaseDays: 30 });
});
