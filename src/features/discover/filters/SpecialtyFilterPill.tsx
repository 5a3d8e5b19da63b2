import { t } from '@/core/texts/translations';
import {
  getSpecialtyPlural,
  getTopSearchSpecialtyOptions,
  isApprovedSpecialty,
} from '@/domain/specialties/specialties';
import { FilterPill } from '@/ui/controls/FilterPill';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';

import { BRANDS_AND_AGENCIES } from './discoverFilters';

interface SpecialtyFilterPillProps {
  readonly specialtyName: string | null;
  /** What the pill says while nothing is chosen. */
  readonly label?: string;
  readonly onChange: (specialtyName: string | null) => void;
}

/** Filters by what people do. */
export function SpecialtyFilterPill({ specialtyName, label, onChange }: SpecialtyFilterPillProps) {
  const options = getTopSearchSpecialtyOptions().map(({ value }) => toOption(value));
  const isListed = !specialtyName || options.some(({ value }) => value === specialtyName);
  const other = specialtyName && !isListed ? [toOption(specialtyName)] : [];

  return (
    <FilterPill
      active={Boolean(specialtyName)}
      iconComponent={ProfileIcon}
      label={specialtyName ? getLabel(specialtyName) : (label ?? t('type'))}
      onChange={onChange}
      options={[{ value: null, label: t('anyType') }, ...other, ...options]}
      selectColumns={2}
      selectPrompt={t('selectAType')}
      value={specialtyName}
    />
  );
}

const toOption = (specialtyName: string) => ({ value: specialtyName, label: getLabel(specialtyName) });

function getLabel(specialtyName: string): string {
  if (specialtyName === BRANDS_AND_AGENCIES) return t('brandsAndAgencies');
  return isApprovedSpecialty(specialtyName) ? getSpecialtyPlural(specialtyName) : specialtyName;
}
