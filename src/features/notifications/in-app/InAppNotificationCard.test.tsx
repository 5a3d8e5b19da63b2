import { screen } from '@testing-library/react';

import { createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { InAppNotificationCard } from './InAppNotificationCard';

test('who hears the news of a comment hears a name, not how it is stored', async () => {
  const content = {
    title: null,
    body: 'Odette Verhaeghen: "Thank you @[Ana Prado](ana)"',
    data: { path: '/works/w1' },
  };
  renderInApp(
    <InAppNotificationCard
      notification={{ request: { identifier: 'news', content } } as never}
      onRemove={() => {}}
      viewerSession={createSession()}
    />,
  );
  const says = 'Odette Verhaeghen: "Thank you @Ana Prado"';
  expect(await screen.findByRole('button', { name: says })).toHaveProperty('textContent', says);
});
