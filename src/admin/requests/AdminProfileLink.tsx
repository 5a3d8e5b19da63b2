import { StyleSheet, View } from 'react-native';

import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { SettingsOutlineIcon } from '@/ui/icons/SettingsOutlineIcon';
import { Link, TextLink } from '@/ui/navigation/Link';
import { useTheme } from '@/ui/theme/themes';

interface AdminProfileLinkProps {
  readonly profile: Pick<Profile, 'id' | 'slug' | 'fullName'>;
  /** In place of the name. */
  readonly children?: string;
}

/** A profile as staff know it, with the ways to its public page and its settings. */
export function AdminProfileLink({ profile, children }: AdminProfileLinkProps) {
  const { id, slug, fullName } = profile;
  const { colors } = useTheme();
  const page = `${config.appUrl}/${slug}`;
  return (
    <View style={styles.row}>
      <TextLink {...getAdminRoute(`/profile/${id}`)} color={colors.accent} size={16}>
        {`${children ?? fullName} `}
      </TextLink>
      <Link
        accessibilityLabel={t('profileOf', { name: fullName })}
        hitSlop={15}
        href={page}
        style={styles.icon}
      >
        <ProfileIcon color={colors.fg} size={14} />
      </Link>
      <Link
        accessibilityLabel={t('settingsOf', { name: fullName })}
        hitSlop={15}
        href={`${page}/settings/admin`}
        style={styles.icon}
      >
        <SettingsOutlineIcon color={colors.fg} size={14} />
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 30 },
  icon: { opacity: 0.5 },
});
