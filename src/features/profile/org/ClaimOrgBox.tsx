import { StyleSheet, View } from 'react-native';

import { ucFirst } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getContactRoute } from '@/navigation/routeHelpers';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

type ClaimedOrg = Pick<Profile, 'slug' | 'fullName' | 'organizationAccountType'>;

/** Asks the owner of an organisation that others added to take it over. */
export function ClaimOrgBox({ profile }: { readonly profile: ClaimedOrg }) {
  const { colors } = useTheme();
  const contact = getContactRoute({ subject: getClaimSubject(profile), path: `/${profile.slug}` });
  return (
    <View style={[styles.box, { backgroundColor: colors.bg, borderColor: colors.divider }]}>
      <Text accessibilityRole="header" center size={16} weight={600}>
        {t('unclaimedProfile')}
      </Text>
      <Link {...contact} accessibilityLabel={ucFirst(t('claimThisProfile'))} hitSlop={10}>
        <Text center color={colors.semiMuted} lineHeight={1.4} size={14}>
          {`${t('unclaimedInfoOrg', { orgName: profile.fullName.trim() })} `}
          <Text color={colors.fg} textDecoration="underline">
            {t('claimThisProfile')}
          </Text>
        </Text>
      </Link>
    </View>
  );
}

export function getClaimSubject({ slug, fullName, organizationAccountType: type }: ClaimedOrg): string {
  return `Claim ${type ? ucFirst(type) : 'Org'} Request: ${fullName} (${slug})`;
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    maxWidth: 450,
    alignSelf: 'center',
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderWidth: 1,
    borderRadius: 10,
  },
});
