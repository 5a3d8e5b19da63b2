import { View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { shouldShowWorkPreferencesPrompt } from '@/features/profile-edit/work-preferences/workPreferencesPrompt';
import { WorkPreferencesPromptBanner } from '@/features/profile-edit/work-preferences/WorkPreferencesPromptBanner';
import { LimitedMemberPromptBanner } from '@/member/limited/LimitedMemberPromptBanner';
import { shouldShowLimitedMemberPromptBanner } from '@/member/limited/limitedMemberRules';

/** What the member's own profile still needs, one thing at a time. */
export function MemberPromptBanner({ paddingLeft }: { readonly paddingLeft: number }) {
  const session = useSession();
  if (shouldShowLimitedMemberPromptBanner(session)) {
    return (
      <View style={{ paddingTop: 20, paddingHorizontal: paddingLeft }}>
        <LimitedMemberPromptBanner viewerSession={session} />
      </View>
    );
  }
  if (!shouldShowWorkPreferencesPrompt(session)) return null;
  return (
    <View style={{ paddingTop: 20 }}>
      <WorkPreferencesPromptBanner paddingLeft={paddingLeft} />
    </View>
  );
}
