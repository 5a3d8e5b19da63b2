import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { OverlappingHeadshots } from '@/features/people/cards/OverlappingHeadshots';
import { useRecentCollaborators } from '@/features/people/search/useRecentCollaborators';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const SHOWN = 4;

/** Whose credits made this profile. */
export function UnclaimedOrigin({ profileSlug }: { readonly profileSlug: string }) {
  const { colors } = useTheme();
  const members = (useRecentCollaborators(profileSlug) ?? [])
    .map(({ profile }) => profile)
    .filter(({ securityLevel }) => securityLevel !== UnclaimedLevel)
    .slice(0, SHOWN);

  return (
    <View style={styles.row}>
      {members.length > 0 ? (
        <>
          <OverlappingHeadshots
            fadeAfterFirst={false}
            offset={20}
            outlineColor={colors.panel1}
            profiles={members}
            size={40}
          />
          <Text color={colors.semiMuted} lineHeight={1.4} size={12} style={styles.text}>
            {t('generatedFromCredits', { names: members.map(({ fullName }) => fullName).join(', ') })}
          </Text>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
