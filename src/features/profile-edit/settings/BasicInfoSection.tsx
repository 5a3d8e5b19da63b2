import { View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { isPlaceholderName } from '@/core/session/isProfileIncomplete';
import { t } from '@/core/texts/translations';
import { getContactInfoCount, normalizeContactInfo } from '@/domain/links/contactLinks';
import type { CityDetail } from '@/domain/places/citySearch';
import type { ProfileContact } from '@/features/profile/profile';
import {
  updateContactInfo,
  updateProfileBusinessName,
  updateProfileContactName,
} from '@/features/profile/profileEditApi';
import { EditableSettingGroup } from '@/features/settings/kit/EditableSettingGroup';
import { EditableSettingHeading } from '@/features/settings/kit/EditableSettingHeading';
import { EditableSetting } from '@/ui/controls/EditableSetting';

import type { SettingsGroupProps } from './accountChanges';
import { AgencySetting } from './AgencySetting';
import { type ProfileStory, SettingsBioInput } from './SettingsBioInput';
import { SettingsCityInput } from './SettingsCityInput';
import { SettingsLinksInput } from './SettingsLinksInput';
import { SettingsSpecialtyInput } from './SettingsSpecialtyInput';
import { useBasicInfoUpdate } from './useBasicInfoUpdate';

/** Without a role of their own, members are asked for one before they come in. */
const NO_SPECIALTY = 'Other';

const NAME_INPUT = {
  autoCapitalize: 'words',
  autoComplete: 'name',
  autoCorrect: false,
  textContentType: 'name',
} as const;

/** Who a member is, and where to find them. */
export function BasicInfoSection({ session, onRefresh }: SettingsGroupProps) {
  const apiClient = useApiClient();
  const updateBasicInfo = useBasicInfoUpdate({ session, onRefresh });
  const { profile, detail } = session;
  const { slug, fullName, contactName, businessName } = profile;
  const { bio, tagline, contact } = detail;
  const linkCount = contact ? getContactInfoCount(contact) : 0;

  return (
    <View>
      <EditableSettingHeading>{t('basicInfo')}</EditableSettingHeading>
      <EditableSettingGroup>
        <EditableSetting<string>
          displayValue={isPlaceholderName(fullName) ? undefined : fullName}
          displayValueMaxWidth={contactName ? 190 : 225}
          inputProps={{
            ...NAME_INPUT,
            placeholder: t(contactName ? 'businessNamePlaceholder' : 'fullNamePlaceholder'),
          }}
          label={t(contactName ? 'businessName' : 'name')}
          onSave={async (name) => {
            if (isPlaceholderName(name)) return false;
            await updateBasicInfo({ fullName: name }, { profile: { fullName: name } });
            return true;
          }}
          required
          value={isPlaceholderName(fullName) ? '' : fullName}
          valueIsEmpty={isPlaceholderName(fullName)}
        />
        {contactName ? (
          <EditableSetting<string | null>
            description={t('contactNameDescription')}
            displayValueMaxWidth={160}
            inputProps={{ ...NAME_INPUT, placeholder: t('contactNamePlaceholder') }}
            label={t('contactName')}
            onSave={async (text) => {
              const name = text || null;
              await updateProfileContactName(apiClient, { slug, contactName: name });
              onRefresh({ profile: { contactName: name } });
            }}
            value={contactName}
          />
        ) : null}
        {businessName && !contactName ? (
          <EditableSetting<string | null>
            description={t('businessNameDescription')}
            displayValueMaxWidth={160}
            inputProps={{ ...NAME_INPUT, placeholder: t('businessNamePlaceholder') }}
            label={t('businessName')}
            onSave={async (text) => {
              const name = text || null;
              await updateProfileBusinessName(apiClient, { slug, businessName: name });
              onRefresh({ profile: { businessName: name } });
            }}
            value={businessName}
          />
        ) : null}
        <EditableSetting<string>
          displayValueMaxWidth={170}
          inputComponent={SettingsSpecialtyInput}
          label={t('primaryRole')}
          onSave={async (defaultSpecialtyName) => {
            if (defaultSpecialtyName === NO_SPECIALTY) return false;
            await updateBasicInfo({ defaultSpecialtyName }, { profile: { defaultSpecialtyName } });
            return true;
          }}
          required
          value={profile.defaultSpecialtyName}
        />
        <EditableSetting<CityDetail>
          displayValue={detail.city?.displayName}
          handleScroll={false}
          inputComponent={SettingsCityInput}
          label={t('city')}
          onSave={async (city) => {
            const { displayName, country = '' } = city;
            await updateBasicInfo({ city }, { detail: { city: { displayName, country } } });
          }}
          required
          value={(detail.city as CityDetail | null | undefined) ?? null}
        />
        <AgencySetting onUpdated={() => onRefresh()} profile={profile} />
        <EditableSetting<ProfileContact | null>
          displayValue={linkCount ? t('linkCount', { count: linkCount }) : t('addLinks')}
          inputComponent={SettingsLinksInput}
          label={t('links')}
          onSave={async (edited) => {
            const values = getSentContact(edited ?? {});
            await updateContactInfo(apiClient, { slug, values });
            onRefresh({ detail: { contact: { ...contact, ...values } } });
          }}
          value={contact ?? null}
          valueIsEmpty={linkCount === 0}
        />
        <EditableSetting<ProfileStory>
          displayValue={[tagline, bio].filter(Boolean).join(' | ') || t('addBio')}
          inputComponent={SettingsBioInput}
          label={t('bio')}
          onSave={async (story) => {
            const texts = { bio: story.bio || null, tagline: story.tagline || null };
            await updateBasicInfo(texts, { detail: texts });
          }}
          value={bio || tagline ? { bio: bio || null, tagline: tagline || null } : null}
        />
      </EditableSettingGroup>
    </View>
  );
}

function getSentContact(contact: ProfileContact): ProfileContact {
  const { website, facebook, instagram, twitter, pinterest, tiktok, youtube, email, phone } = contact;
  const sent = { website, facebook, instagram, twitter, pinterest, tiktok, youtube, email, phone };
  return normalizeContactInfo(sent);
}
