import { t } from '@/core/texts/translations';

/** How members count what they earn. */
export const getRateTypeOptions = () =>
  (['negotiable', 'hourly', 'daily'] as const).map((value) => ({ value, label: t(value) }));
