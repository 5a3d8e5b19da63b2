import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getLinkMarks, normalizeContactInfo } from '@/domain/links/contactLinks';
import { isSelfPromotionalWebsite } from '@/domain/links/websiteAddresses';
import type { ProfileContact } from '@/domain/profile/profile';
import type { FormInputProps } from '@/ui/controls/Form';
import { InputWithIcon } from '@/ui/controls/InputWithIcon';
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
import { useTheme } from '@/ui/theme/themes';

import { WebsiteWarning } from './WebsiteWarning';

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

const styles = StyleSheet.create({ fields: { gap: 4, paddingBottom: 20 } });
