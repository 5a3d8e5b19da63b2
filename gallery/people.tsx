import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { MeasurementsTable } from '@/domain/measurements/MeasurementsTable';
import type { Profile } from '@/domain/profile/profile';
import { OverlappingHeadshots } from '@/features/people/cards/OverlappingHeadshots';
import { ProfileCardInfo } from '@/features/people/cards/ProfileCardInfo';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { Headshot } from '@/features/people/headshot/Headshot';
import { UnverifiedHeadshot } from '@/features/people/headshot/UnverifiedHeadshot';
import { ProfileSearchResult } from '@/features/people/search/ProfileSearchResult';
import { LimitedMemberBadge } from '@/member/limited/LimitedMemberBadge';
import { LimitedMemberPromptBanner } from '@/member/limited/LimitedMemberPromptBanner';
import { useTheme } from '@/ui/theme/themes';

import { Example } from './Example';
import { Sample } from './Sample';
import { fetchMembers } from './samples';

export function People() {
  return <Sample load={fetchMembers}>{(members) => <Members members={members} />}</Sample>;
}

function Members({ members }: { readonly members: readonly Profile[] }) {
  const { colors } = useTheme();
  const session = useSession();
  const measurements = members.find(({ detail }) => detail?.measurements)?.detail?.measurements;

  return (
    <View style={styles.page}>
      <Example inRow name="portraits">
        {members.map((member) => (
          <CircleHeadshot key={member.slug} profile={member} size={48} />
        ))}
        <UnverifiedHeadshot size={48} />
      </Example>
      <Example inRow name="square, and together">
        {members.slice(0, 4).map((member) => (
          <Headshot key={member.slug} profile={member} size={40} />
        ))}
        <OverlappingHeadshots profiles={members.slice(0, 4)} size={30} />
      </Example>
      <Example name="cards">
        <View style={styles.list}>
          {members.map((member) => (
            <ProfileCardInfo key={member.slug} profile={member} />
          ))}
        </View>
      </Example>
      <Example name="found members">
        <View style={styles.list}>
          {members.map((member) => (
            <ProfileSearchResult colors={colors} key={member.slug} profile={member} showUnclaimed />
          ))}
        </View>
      </Example>
      <Example inRow name="limited member">
        <LimitedMemberBadge />
        <LimitedMemberBadge isOwner showHelp={false} />
      </Example>
      <LimitedMemberPromptBanner viewerSession={session} />
      {measurements ? (
        <Example name="measurements">
          <MeasurementsTable measurements={measurements} />
        </Example>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 24 }, list: { gap: 14 } });
