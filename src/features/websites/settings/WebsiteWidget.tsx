import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getBioLinkUrl, getProfileWebsiteUrl } from '@/domain/links/websiteAddresses';
import type { Profile } from '@/domain/profile/profile';
import { getServedAddress } from '@/domain/websites/servedAddress';
import { WebsiteLinkButton } from '@/domain/websites/WebsiteLinkButton';
import type { WebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { RightArrowIcon } from '@/ui/icons/RightArrowIcon';
import { openOutside } from '@/ui/navigation/openOutside';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { WebsiteSettingsRecord } from '../websiteSettings';
import { WebsiteCardPreview } from './WebsiteCardPreview';
import { WebsiteWidgetButtons, type WebsiteWidgetActions } from './WebsiteWidgetButtons';

interface WebsiteWidgetProps extends WebsiteWidgetActions {
  /** The pages' title. */
  readonly title: string;
  readonly profile: Profile;
  readonly settings: WebsiteSettingsRecord | null;
  readonly templateSettings: WebsiteTemplateSettings;
  readonly page: 'home' | 'links';
  readonly websiteEnabled: boolean;
  readonly bioLinkEnabled: boolean;
  readonly loading: boolean;
  readonly onManageDomain: () => void;
}

/** One of a member's pages: how it looks, where it is, and what can be done about it. */
export function WebsiteWidget(props: WebsiteWidgetProps) {
  const { title, profile, settings, templateSettings, page, loading, onManageDomain } = props;
  const { slug } = profile;
  const isHome = page === 'home';
  const isOn = !loading && (isHome ? props.websiteEnabled : props.bioLinkEnabled);
  const url = (isHome ? getProfileWebsiteUrl : getBioLinkUrl)(slug, settings);
  // The old template has no page of links.
  const isOldLinksPage = !isHome && templateSettings.template === 'legacy';

  return (
    <View style={styles.card}>
      <WebsiteCardPreview
        isOn={isOn}
        label={url}
        onPress={() => openOutside(getServedAddress(url))}
        page={page}
        profileSlug={slug}
        templateSettings={isOldLinksPage ? { ...templateSettings, template: 'bold' } : templateSettings}
      />
      <View style={styles.address}>
        <WebsiteLinkButton
          enabled={isOn}
          forceRevalidate
          profileSlug={slug}
          title={title}
          type={isHome ? 'website' : 'bioLink'}
          websiteUrl={url}
        />
      </View>
      {isHome && isOn && settings ? <DomainLine onPress={onManageDomain} settings={settings} /> : null}
      <WebsiteWidgetButtons {...props} isOn={isOn} />
    </View>
  );
}

interface DomainLineProps {
  readonly settings: WebsiteSettingsRecord;
  readonly onPress: () => void;
}

/** A domain that is on its way, or the way to one. */
function DomainLine({ settings, onPress }: DomainLineProps) {
  const { domainName, domainNameStatus } = settings;
  const { colors } = useTheme();
  if (domainName && domainNameStatus === 'active') return null;

  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={domainName ? 0 : 12}
      onPress={onPress}
      style={({ pressed }) => [
        styles.domain,
        domainName && [styles.pending, { borderColor: colors.accent }],
        pressed && styles.pressed,
      ]}
    >
      {domainName ? <ClockIcon color={colors.accent} size={20} /> : null}
      <View style={styles.domainTexts}>
        <Text color={domainName ? colors.fg : colors.accent} numberOfLines={1} size={15} weight={600}>
          {domainName ?? t('getADotCom')}
        </Text>
        {domainName ? (
          <Text color={colors.mutedText} size={13}>
            {t('activationInProgress')}
          </Text>
        ) : null}
      </View>
      {domainName ? null : <RightArrowIcon color={colors.accent} size={16} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 14 },
  address: { width: '100%', maxWidth: 340 },
  domain: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  pending: { width: '100%', maxWidth: 340, gap: 12, padding: 12, borderWidth: 1, borderRadius: 10 },
  domainTexts: { flexShrink: 1, gap: 2 },
  pressed: { opacity: 0.6 },
});
