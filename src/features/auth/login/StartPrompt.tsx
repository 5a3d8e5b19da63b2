import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { getFirstName } from '@/domain/profile/profileNames';
import type { Invite } from '@/features/network/invite';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getInvitePrompt, getPublicationPrompt, getStartPrompt, type StartPromptInfo } from './startPrompts';

/** Tells the visitor why they are here. */
export function StartPromptContent(info: StartPromptInfo) {
  const { colors } = useTheme();
  const publicationPrompt = getPublicationPrompt(info);
  if (!publicationPrompt || !info.profile) return <Prompt {...getStartPrompt(info)} />;

  const { logoUuid, fullName } = info.profile;
  return (
    <View style={styles.publication}>
      <Prompt text={publicationPrompt} />
      <OrgLogo maxHeight={50} maxWidth={150} name={fullName} tintColor={colors.fg} uuid={logoUuid} />
    </View>
  );
}

interface StartPromptInviteProps {
  readonly intent: string | null;
  readonly invite: Invite;
  readonly inviteRecipientProfileId: number;
}

/** Greets the one whom a magazine's team asks to check their credits. */
export function StartPromptInvite({ intent, invite, inviteRecipientProfileId }: StartPromptInviteProps) {
  const { colors } = useTheme();
  const recipient = invite.recipients.find(({ profile }) => profile.id === inviteRecipientProfileId);
  const isLogin = intent === 'login';
  if (!invite.submission || !recipient) {
    return isLogin ? <Prompt isLarge text={t('logInToPelgra')} /> : <Prompt text={getInvitePrompt(invite)} />;
  }

  const { fullName, securityLevel } = recipient.profile;
  const firstName = getFirstName(fullName);
  const isNew = securityLevel === UnclaimedLevel && !isLogin;
  return (
    <View style={styles.greeting}>
      <Text accessibilityRole="header" center size={20} weight={600}>
        {isNew ? `👋 Hi ${firstName}` : `${firstName}, log in to verify`}
      </Text>
      <Text center color={colors.semiMuted} lineHeight={1.4} size={14}>
        {isNew ? 'Create a free account to verify.\nIt only takes a minute.' : 'It only takes a minute'}
      </Text>
    </View>
  );
}

function Prompt({ text, isLarge = false }: { readonly text: string; readonly isLarge?: boolean }) {
  return (
    <Text
      accessibilityRole="header"
      center
      lineHeight={1.4}
      size={isLarge ? 24 : 18}
      weight={isLarge ? 600 : 500}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  publication: { alignItems: 'center', gap: 10 },
  greeting: { alignSelf: 'center', maxWidth: 300, gap: 10 },
});
