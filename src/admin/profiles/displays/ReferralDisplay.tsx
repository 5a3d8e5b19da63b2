import { t } from '@/core/texts/translations';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getReferral, isPlainHost, type ReferralSources } from './referral';

/** How the member came to us, in one line. */
export function ReferralDisplay(sources: ReferralSources) {
  const { colors } = useTheme();
  const referral = getReferral(sources);
  if (!referral) return <Text color={colors.muted}>{t('none')}</Text>;

  const isProfile = 'profile' in referral;
  const name = isProfile ? referral.profile.fullName : referral.domain;
  const target = isProfile ? getProfileRoute(referral.profile.slug) : { href: `https://${referral.domain}` };
  return (
    <Text>
      {t(referral.label)}{' '}
      {isProfile || isPlainHost(name) ? (
        <TextLink {...target} textDecoration="underline">
          {name}
        </TextLink>
      ) : (
        name
      )}
    </Text>
  );
}
