import type { ReactNode } from 'react';

import { t } from '@/core/texts/translations';
import { FilterPill, type FilterPillProps } from '@/ui/controls/FilterPill';
import { PaymentIcon } from '@/ui/icons/PaymentIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import {
  addChoices,
  type FilterOption,
  getAgencyOptions,
  getAgeRangeOptions,
  getCounts,
  getDigitalsCountOptions,
  getEyeColorOptions,
  getGenderOptions,
  getInstagramVerifiedOptions,
  getIntroVideoOptions,
  getLevelFilterOptions,
  getNotableOptions,
  getSkinToneOptions,
  getWalkVideoOptions,
  getWorkPreferenceOptions,
} from './filterOptions';

/** A pill takes its value under the filter's own name. */
type PillProps<Name extends string, Value = string> = { readonly [name in Name]: Value | null } & {
  readonly onChange: (value: Value | null) => void;
};

interface OptionPillProps<Value extends string | number> extends Pick<
  FilterPillProps,
  'iconComponent' | 'optionsIntroContent' | 'paddingHorizontal'
> {
  readonly value: Value | null;
  readonly options: readonly FilterOption<Value>[];
  /** What the pill says while nothing is chosen. */
  readonly label: string;
  readonly chosenLabel?: string;
  readonly prompt?: string;
  readonly onChange: (value: Value | null) => void;
}

function OptionPill<Value extends string | number>(props: OptionPillProps<Value>): ReactNode {
  const { value, options, label, chosenLabel, prompt = t('selectAnOption'), ...pillProps } = props;
  const isChosen = value !== null && value !== '';
  const chosen = isChosen ? options.find((option) => option.value === value) : undefined;
  return (
    <FilterPill
      {...pillProps}
      active={isChosen}
      label={chosenLabel ?? chosen?.label ?? label}
      options={options}
      selectPrompt={prompt}
      value={chosen ? value : null}
    />
  );
}

export function WorkPreferencesFilterPill(props: PillProps<'selectedWorkPreferences'>) {
  const { selectedWorkPreferences: value, onChange } = props;
  const { colors } = useTheme();
  return (
    <OptionPill
      iconComponent={PaymentIcon}
      label={t('openToTitle')}
      onChange={onChange}
      options={getWorkPreferenceOptions(value)}
      optionsIntroContent={
        <Text color={colors.semiMuted} size={14} style={{ padding: 12 }}>
          {t('showPeopleOpenTo')}
        </Text>
      }
      prompt={t('workPreferences')}
      value={value}
    />
  );
}

export function AgencyRepresentedPill({
  agencyRepresented: value,
  onChange,
}: PillProps<'agencyRepresented'>) {
  return (
    <OptionPill label={t('agent')} onChange={onChange} options={getAgencyOptions(value)} value={value} />
  );
}

export function NotableFilterPill({ notable: value, onChange }: PillProps<'notable'>) {
  const options = addChoices(getNotableOptions(), value);
  return <OptionPill label={t('notable')} onChange={onChange} options={options} value={value} />;
}

export function InstagramVerifiedPill({
  instagramVerified: value,
  onChange,
}: PillProps<'instagramVerified'>) {
  const options = getInstagramVerifiedOptions(value);
  return (
    <OptionPill label={t('instagramVerification')} onChange={onChange} options={options} value={value} />
  );
}

export function InstagramFollowerFilterPill({ count: value, onChange }: PillProps<'count'>) {
  const options = addChoices(getCounts(), value);
  return <OptionPill label={t('IgFollowers')} onChange={onChange} options={options} value={value} />;
}

export function LevelFilterPill({ profileLevels: value, onChange }: PillProps<'profileLevels'>) {
  return (
    <OptionPill
      label={t('level')}
      onChange={onChange}
      options={getLevelFilterOptions(value)}
      prompt={t('selectALevel')}
      value={value}
    />
  );
}

export function GenderFilterPill({ gender: value, onChange }: PillProps<'gender'>) {
  return (
    <OptionPill label={t('gender')} onChange={onChange} options={getGenderOptions(value)} value={value} />
  );
}

export function Over18FilterPill({ over18: value, onChange }: PillProps<'over18'>) {
  return (
    <OptionPill
      label={t('age')}
      onChange={onChange}
      options={getAgeRangeOptions(value)}
      paddingHorizontal={10}
      value={value}
    />
  );
}

export function SkinToneFilterPill({ skinTone: value, onChange }: PillProps<'skinTone'>) {
  return (
    <OptionPill
      label={t('skinTone')}
      onChange={onChange}
      options={getSkinToneOptions(value)}
      paddingHorizontal={10}
      prompt={t('selectASkinTone')}
      value={value}
    />
  );
}

export function EyeColorFilterPill({ eyeColor: value, onChange }: PillProps<'eyeColor'>) {
  return (
    <OptionPill
      label={t('eyeColor')}
      onChange={onChange}
      options={getEyeColorOptions(value)}
      paddingHorizontal={10}
      prompt={t('selectAnEyeColor')}
      value={value}
    />
  );
}

export function DigitalsCountFilterPill(props: PillProps<'digitalsCount', number>) {
  const { digitalsCount: value, onChange } = props;
  return (
    <OptionPill
      // A link may ask for any number of them.
      chosenLabel={value ? t('hasDigitals') : undefined}
      label={t('digitals')}
      onChange={onChange}
      options={getDigitalsCountOptions()}
      value={value}
    />
  );
}

export function IntroVideoFilterPill({ hasIntroVideo: value, onChange }: PillProps<'hasIntroVideo'>) {
  return (
    <OptionPill label={t('introVideo')} onChange={onChange} options={getIntroVideoOptions()} value={value} />
  );
}

export function WalkVideoFilterPill({ hasWalkVideo: value, onChange }: PillProps<'hasWalkVideo'>) {
  return (
    <OptionPill label={t('walkVideo')} onChange={onChange} options={getWalkVideoOptions()} value={value} />
  );
}
