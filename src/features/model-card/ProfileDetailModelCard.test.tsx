import { screen } from '@testing-library/react';

import type { Profile, ProfileDetail } from '@/domain/profile/profile';

import { ana, createSession } from '../../../test/members';
import { renderInApp } from '../../../test/renderInApp';
import { ProfileDetailModelCard } from './ProfileDetailModelCard';

const model: Profile = { ...ana, privacyLevel: 'connections_only' };
const measured = { measurements: { heightInches: 70 } } as ProfileDetail;

test.each<{ who: string; detail: ProfileDetail; isOwner?: boolean; reads: boolean }>([
  { who: 'a stranger, from whom all of it is hidden,', detail: {}, reads: false },
  { who: 'her agency, which knows her height,', detail: measured, reads: true },
  { who: 'a connection', detail: { connected: true }, reads: true },
  { who: 'the model', detail: {}, isOwner: true, reads: true },
])('$who reads of the card of a model for connections only: $reads', ({ detail, isOwner = false, reads }) => {
  renderInApp(
    <ProfileDetailModelCard
      detail={detail}
      digitals={[]}
      isOwner={isOwner}
      onEditDigitals={() => {}}
      onRefresh={() => {}}
      onShowAbout={() => {}}
      paddingHorizontal={0}
      profile={model}
      viewerSession={createSession({ id: 8, slug: 'ben' })}
    />,
  );
  expect(screen.queryByText('Model Card') !== null).toBe(reads);
});
