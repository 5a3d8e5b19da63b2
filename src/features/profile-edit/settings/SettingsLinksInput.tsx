import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getLinkMarks, normalizeContactInfo } from '@/domain/links/contactLinks';
import { isSelfPromotionalWebsite } from '@/domain/links/websiteAddresses';
import type { ProfileContact } from '@/domain/profile/profile';
import type { FormInputProps } from '@/ui/controls/Form';
import { InputWithIcon } from '@/ui/controls/InputWithIcon';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { SELF_PROMO_WEBSITE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModal } from '@/ui/help/HelpDocModal';
import { EmailIcon } from '@/ui/icons/EmailIcon';
import { FacebookIcon } from '@/ui/icons/FacebookIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { PhoneIcon } from '@/ui/icons/PhoneIcon';
import { PinterestIcon } from '@/ui/icons/PinterestIcon';
import { TikTokIcon } from '@/ui/icons/TikTokIcon';
import { TwitterIcon } from '@/ui/icons/TwitterIcon';
import { WebsiteIcon } from '@/ui/icons/WebsiteIcon';
import { YouTubeIcon } from '@/ui/icons/YouTubeIcon';
import { AlertBox } from '@/ui/theme/AlertBox';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface LinkField {
  readonly name: keyof ProfileContact;
  readonly Icon: ComponentType<IconProps>;
  readonly placeholder: string;
  readonly type?: 'url' | 'email';
}

const getFields = (): readonly LinkField[] => [
  { name: 'instagram', Icon: InstagramIcon, placeholder: t('instagramUsername') },
  { name: 'website', Icon: WebsiteIcon, placeholder: t('website'), type: 'url' },
  { name: 'facebook', Icon: FacebookIcon, placeholder: 'Facebook' },
  { name: 'twitter', Icon: TwitterIcon, placeholder: 'Twitter' },
  { name: 'tiktok', Icon: TikTokIcon, placeholder: 'TikTok' },
  { name: 'youtube', Icon: YouTubeIcon, placeholder: 'YouTube' },
  { name: 'pinterest', Icon: PinterestIcon, placeholder: 'Pinterest' },
  { name: 'email', Icon: EmailIcon, placeholder: t('publicEmail'), type: 'email' },
  { name: 'phone', Icon: PhoneIcon, placeholder: t('publicPhone') },
];

/** Where else a profile can be found. */
export function SettingsLinksInput({
  defaultValue,
  error,
  onChange,
}: Pick<FormInputProps, 'defaultValue' | 'error' | 'onChange'>) {
  const { colors } = useTheme();
  const [known] = useState(() => normalizeContactInfo((defaultValue as ProfileContact | null) ?? {}));
  const [contact, setContact] = useState(known);
  const [isHidden, setIsHidden] = useState(false);
  const marks: { readonly [field in keyof ProfileContact]?: true } | null = error
    ? getLinkMarks(contact, known)
    : null;

  const change = (field: keyof ProfileContact, text: string) => {
    const next = { ...contact, [field]: text || null };
    setContact(next);
    if (field === 'website') setIsHidden(isSelfPromotionalWebsite(text));
    onChange(next);
  };

  return (
    <View style={styles.fields}>
      {isHidden ? <WebsiteWarning /> : null}
      {getFields().map(({ name, Icon, placeholder, type = 'text' }) => (
        <InputWithIcon
          accessibilityLabel={placeholder}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          defaultValue={contact[name]}
          error={marks?.[name]}
          icon={<Icon color={colors.muted} size={24} />}
          key={name}
          onChange={(text) => change(name, text)}
          placeholder={placeholder}
          returnKeyType="go"
          type={type}
        />
      ))}
    </View>
  );
}

/** Some sites may be saved, but profiles don't show them. */
function WebsiteWarning() {
  const [isReading, , open, close] = useToggleState(false);
  return (
    <SlideIn style={styles.warning}>
      <AlertBox type="warning">
        <Text lineHeight={1.3} size={16}>
          {t('websiteWillNotShowInProfile')}
        </Text>
        <View style={styles.button}>
          <SimpleButton height={32} onPress={open} style="outline" textSize={14}>
            {t('learnMore')}
          </SimpleButton>
        </View>
      </AlertBox>
      {isReading ? (
        <HelpDocModal articleId={SELF_PROMO_WEBSITE_ARTICLE_ID} closeLabel={t('done')} onClose={close} />
      ) : null}
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 4, paddingBottom: 20 },
  warning: { paddingBottom: 20 },
  button: { width: 150, paddingTop: 10 },
});
