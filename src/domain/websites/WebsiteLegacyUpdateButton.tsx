import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import { getSettingsRoute } from '@/navigation/routeHelpers';
import { NewIcon } from '@/ui/icons/NewIcon';
import { Link } from '@/ui/navigation/Link';
import { AccentGradient } from '@/ui/theme/gradients';
import { darkColors } from '@/ui/theme/palette';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';

import { fetchWebsiteSettings, getWebsiteThing } from './websiteApi';

interface WebsiteLegacyUpdateButtonProps {
  readonly slug: string;
  readonly containerStyle?: StyleProp<ViewStyle>;
}

/** Tells the owner of an old website that there is something new to choose from. */
export function WebsiteLegacyUpdateButton({ slug, containerStyle }: WebsiteLegacyUpdateButtonProps) {
  const { req } = useFetcher(fetchWebsiteSettings, { slug }, { about: getWebsiteThing(slug) });
  if (!req.data?.enabled || req.data.template !== 'legacy') return null;

  return (
    <SlideIn delay={100} style={containerStyle}>
      <Link {...getSettingsRoute({ slug, section: 'website' })} style={styles.link}>
        <AccentGradient style={styles.pill} type="dramatic">
          <NewIcon color={darkColors.fg} size={16} />
          <Text color={darkColors.fg} size={13} weight={600}>
            {t('newThemesAvailable')}
          </Text>
        </AccentGradient>
      </Link>
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  pill: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 15,
  },
});
