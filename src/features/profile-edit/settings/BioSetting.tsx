import { t } from '@/core/texts/translations';
import { EditableSetting } from '@/ui/controls/EditableSetting';

import type { SettingsGroupProps } from './accountChanges';
import { type ProfileStory, SettingsBioInput } from './SettingsBioInput';
import { useBasicInfoUpdate } from './useBasicInfoUpdate';

/** What a profile says of itself. */
export function BioSetting(props: SettingsGroupProps) {
  const updateBasicInfo = useBasicInfoUpdate(props);
  const { bio, tagline } = props.session.detail;
  return (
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
  );
}
