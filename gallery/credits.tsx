import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import type { Credit } from '@/domain/works/work';
import { EditableAgencies } from '@/features/add-work/credits/EditableAgencies';
import { EditableCreditList } from '@/features/add-work/credits/EditableCreditList';
import { MultiSpecialtyAutocomplete } from '@/features/add-work/credits/MultiSpecialtyAutocomplete';
import { type WorkSetFrame, WorkSetFrameContext } from '@/features/add-work/set/EditableWorkSetContext';
import { createTempCredit } from '@/features/add-work/set/tempWork';
import type { WorkSetPurpose } from '@/features/add-work/set/workSet';

import { Example } from './Example';
import { Sample } from './Sample';
import { fetchMembers } from './samples';

/** The inputs that name a photo's team. */
export function Credits() {
  return <Sample load={fetchMembers}>{(members) => <CreditExamples members={members} />}</Sample>;
}

function CreditExamples({ members }: { readonly members: readonly Profile[] }) {
  const [owner, second, third, fourth] = members as [Profile, Profile, Profile, Profile];
  const [agencies, setAgencies] = useState<readonly Profile[]>([]);
  const suggested: Credit = { ...createTempCredit(third), status: 'suggested', suggestedByProfile: second };
  const unclaimed = { ...fourth, securityLevel: 0, instagramUrl: null, agencies: [second, third] };
  const team = [createTempCredit(owner), createTempCredit(second), suggested, createTempCredit(unclaimed)];

  return (
    <>
      <Example name="a new photo">
        <SampleCredits credits={[createTempCredit(owner)]} members={members} purpose="portfolio" />
      </Example>
      <Example name="a photo in a submission">
        <SampleCredits credits={team} members={members} purpose="submission" />
      </Example>
      <Example name="contributions">
        <MultiSpecialtyAutocomplete
          defaultValue={['Model', 'Set Designer']}
          error
          onChange={() => {}}
          specialtyOptions="credit"
        />
      </Example>
      <Example name="agencies">
        <EditableAgencies
          agencies={agencies}
          onAdd={(agency) => setAgencies([...agencies, agency])}
          onRemove={(slug) => setAgencies(agencies.filter((agency) => agency.slug !== slug))}
        />
      </Example>
      <View style={styles.end} />
    </>
  );
}

interface SampleCreditsProps {
  readonly credits: readonly Credit[];
  readonly members: readonly Profile[];
  readonly purpose: WorkSetPurpose;
}

/** A list whose changes take the time that a service takes. */
function SampleCredits({ credits, members, purpose }: SampleCreditsProps) {
  const [shown, setShown] = useState(credits);
  const owner = members[0]!;
  const session: LoggedInSession = { profile: owner, detail: {}, account: { email: 'mirela@example.com' } };
  const [workSet] = useState(() => ({ purpose }) as WorkSetFrame);
  const [collabs] = useState(() => members.map((profile) => ({ profile, count: 2 })));

  return (
    <WorkSetFrameContext value={workSet}>
      <EditableCreditList
        collabs={collabs}
        credits={shown}
        editorSession={session}
        onAdd={async ({ creditedProfile, ...info }) => {
          await wait();
          const profile = { ...owner, id: Date.now(), securityLevel: 0, ...creditedProfile } as Profile;
          setShown((old) => [...old, createTempCredit(profile, info)]);
        }}
        onRemove={async (id) => {
          await wait();
          setShown((old) => old.filter((credit) => credit.id !== id));
        }}
        onUpdate={async ({ creditedProfileInfo: _info, ...update }) => {
          await wait();
          setShown((old) =>
            old.map((credit) => (credit.id === update.id ? { ...credit, ...update } : credit)),
          );
        }}
        showCreditPrompt
        suggestCollabs
      />
    </WorkSetFrameContext>
  );
}

const wait = () => new Promise((resolve) => setTimeout(resolve, 700));

const styles = StyleSheet.create({ end: { height: 300 } });
