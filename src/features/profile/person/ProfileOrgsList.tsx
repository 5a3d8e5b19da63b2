import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ManagedRep } from '@/domain/profile/profile';
import { OrgCardSmall } from '@/features/people/cards/OrgCardSmall';
import { PrivateIcon } from '@/ui/icons/PrivateIcon';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const COLUMN_GAP = 10;

interface ProfileOrgsListProps {
  readonly managedReps: readonly ManagedRep[];
  readonly paddingLeft: number;
  /** A strip in place of a grid. */
  readonly scroll: boolean;
  readonly containerWidth?: number;
}

/** The organisations that a person works for. */
export function ProfileOrgsList(props: ProfileOrgsListProps) {
  const { managedReps, paddingLeft, scroll, containerWidth = 340 } = props;
  const [first, second] = managedReps;
  if (!first) return null;
  if (!second) {
    return (
      <View style={{ paddingHorizontal: paddingLeft }}>
        <OrgCard aspectRatio={2.5} rep={first} title={first.title} />
      </View>
    );
  }

  const cards = managedReps.map((rep) => (
    <View key={rep.id} style={{ width: scroll ? 200 : (containerWidth - COLUMN_GAP) / 2 }}>
      <OrgCard
        aspectRatio={1.55}
        logoWidth={scroll ? undefined : 130}
        rep={rep}
        title={rep.title || t('teamMember')}
      />
    </View>
  ));
  return scroll ? (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <View style={[styles.strip, { paddingHorizontal: paddingLeft }]}>{cards}</View>
    </ScrollView>
  ) : (
    <View style={[styles.grid, { paddingLeft }]}>{cards}</View>
  );
}

interface OrgCardProps {
  readonly rep: ManagedRep;
  readonly title: string;
  readonly aspectRatio: number;
  readonly logoWidth?: number;
}

function OrgCard({ rep, title, aspectRatio, logoWidth }: OrgCardProps) {
  const { managedProfile: org, displayPublicly } = rep;
  const { colors } = useTheme();
  return (
    <View style={styles.card}>
      <ProfileLink accessibilityLabel={org.fullName} slug={org.slug}>
        <OrgCardSmall aspectRatio={aspectRatio} logoWidth={logoWidth} org={org} verticalAlign="center" />
      </ProfileLink>
      {title ? (
        <Text center color={colors.mutedText} numberOfLines={2} size={14}>
          {title}
        </Text>
      ) : null}
      {displayPublicly === false ? (
        <View style={styles.private}>
          <PrivateIcon color={colors.muted} size={14} />
          <Text color={colors.mutedText} size={12}>
            {t('private')}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: 15 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: COLUMN_GAP, rowGap: 20 },
  card: { gap: 8 },
  private: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
});
