import { t } from '@/core/texts/translations';
import type { CityDetail } from '@/domain/places/citySearch';
import { EditableSetting } from '@/ui/controls/EditableSetting';

import type { SettingsGroupProps } from './accountChanges';
import { SettingsCityInput } from './SettingsCityInput';
import { useBasicInfoUpdate } from './useBasicInfoUpdate';

/** Where a profile is at home. */
export function CitySetting(props: SettingsGroupProps) {
  const updateBasicInfo = useBasicInfoUpdate(props);
  const { city } = props.session.detail;
  return (
    <EditableSetting<CityDetail>
      displayValue={city?.displayName}
      handleScroll={false}
      inputComponent={SettingsCityInput}
      label={t('city')}
      onSave={async (chosen) => {
        const { displayName, country = '' } = chosen;
        await updateBasicInfo({ city: chosen }, { detail: { city: { displayName, country } } });
      }}
      required
      value={(city as CityDetail | null | undefined) ?? null}
    />
  );
}
