import { screen } from '@testing-library/react';

import { ana } from '../../../../test/members';
import { moss, vela } from '../../../../test/orgs';
import { renderInApp } from '../../../../test/renderInApp';
import { BasicProfileSelector } from './BasicProfileSelector';

const logoUuid = 'logo';
const [paris, london] = ['Tallis Row, Paris', 'Tallis Row, London'].map((fullName, index) => ({
  ...moss,
  id: 80 + index,
  fullName,
}));

test.each([
  { who: 'people of different names', profiles: [ana, vela], names: ['Ana Prado', 'Vela'] },
  {
    who: 'a business that bears its owner’s name',
    profiles: [ana, { ...vela, fullName: ana.fullName }],
    names: ['Ana Prado (Photographer)', 'Ana Prado (Publication)'],
  },
  {
    who: 'two branches with one logo',
    profiles: [
      { ...paris!, logoUuid },
      { ...london!, logoUuid },
    ],
    names: ['Tallis Row, Paris (Modeling Agency)', 'Tallis Row, London (Modeling Agency)'],
  },
])('everybody can tell $who apart', ({ profiles, names }) => {
  renderInApp(<BasicProfileSelector onSelect={vi.fn()} profiles={profiles} />);
  const rows = screen.getAllByRole('button');
  expect(rows.map((row) => row.getAttribute('aria-label'))).toEqual(names);
  expect(rows.map(({ textContent }) => textContent)).toEqual(names); // not only for who hears the app
});
