import { t } from '@/core/texts/translations';
import {
  type CityInfo,
  type CityOption,
  type CityTextOption,
  convertToStringOptions,
  getTopCities,
  normalizeCityOptions,
} from '@/domain/places/cities';

/** The places to choose from: around the viewer first, then the great cities. */
export function getCityFilterOptions(
  cityInfo: CityInfo | null,
  viewerCity: CityInfo | null,
): readonly CityTextOption[] {
  const topCities = getTopCities();
  const isListed = topCities.some(({ displayName }) => displayName === cityInfo?.displayName);
  const isOther = cityInfo && viewerCity && !isSamePlace(cityInfo, viewerCity) && !isListed;
  const ownOptions: CityOption[] = viewerCity
    ? [
        { value: { ...viewerCity, nearYou: true }, label: t('nearYou') },
        { value: { ...viewerCity, nearYou: false }, label: `★ ${viewerCity.displayName}` },
      ]
    : [];
  const cities: CityOption[] = [
    { value: null, label: t('anyCity') },
    ...(isOther ? [{ value: cityInfo, label: cityInfo.displayName }] : []),
    ...ownOptions,
    ...topCities
      .filter((city) => !viewerCity || !isSamePlace(city, viewerCity))
      .map((city) => ({ value: city, label: city.displayName })),
  ];
  return convertToStringOptions(normalizeCityOptions(cities));
}

const isSamePlace = (a: CityInfo, b: CityInfo) => a.lat === b.lat || a.lon === b.lon;
