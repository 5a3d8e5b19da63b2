import { t } from '@/core/texts/translations';
import { getCityInfoFromParams, getCitySearchParams, parseCityInfo } from '@/domain/places/cities';
import { FormModal } from '@/ui/dialogs/FormModal';

import { type DiscoverFilters, parseDiscoverFilters } from './discoverFilters';
import { DiscoverFiltersForm } from './DiscoverFiltersForm';

interface DiscoverFilterModalProps {
  readonly filters: DiscoverFilters;
  readonly onChange: (filters: DiscoverFilters) => void;
  readonly onClose: () => void;
}

type FilterValues = DiscoverFilters & { readonly cityInfo: unknown };

/** All filters at once; they take effect together. */
export function DiscoverFilterModal({ filters, onChange, onClose }: DiscoverFilterModalProps) {
  const submit = (values: FilterValues) => {
    const city = parseCityInfo(values.cityInfo);
    onChange({ ...parseDiscoverFilters(values), ...getCitySearchParams(city) });
  };
  return (
    <FormModal<FilterValues>
      defaultValues={{ ...filters, cityInfo: getCityInfoFromParams(filters) }}
      onClose={onClose}
      onSubmit={submit}
      submitLabel={t('search')}
      title={t('findPeople')}
    >
      <DiscoverFiltersForm />
    </FormModal>
  );
}
