import { screen } from '@testing-library/react';

import type { Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../test/members';
import { renderInApp } from '../../../test/renderInApp';
import { NoDigitalsNotice } from './NoDigitalsNotice';

test.each<{ model: Partial<Profile>; says: string | null }>([
  { model: {}, says: 'No digitals' },
  { model: { privacyLevel: 'connections_only' }, says: null }, // she may show them to others
  { model: { privacyLevel: 'connections_only', collabed: true }, says: 'No digitals' },
])('of a model who is $model, one reads: $says', ({ model, says }) => {
  renderInApp(
    <NoDigitalsNotice
      detail={{}}
      missingMeasurements={false}
      profile={{ ...ana, ...model }}
      viewerSession={createSession({ id: 8, slug: 'ben' })}
    />,
  );
  expect(screen.queryByText('No digitals')?.textContent ?? null).toBe(says);
});
