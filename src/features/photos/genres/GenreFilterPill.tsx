import { t } from '@/core/texts/translations';
import { getApprovedGenreOptions, getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { FilterPill } from '@/ui/controls/FilterPill';
import { GenreIcon } from '@/ui/icons/GenreIcon';

import { useTopApprovedGenresFetcher } from './useTopApprovedGenresFetcher';

interface GenreFilterPillProps {
  readonly selectedGenre: string | null;
  readonly onChange: (genre: string | null) => void;
  /** `false` waits with asking for the genres. */
  readonly fetcherEnabled?: boolean;
  readonly inactiveBg?: string;
}

/** Filters by one genre; those that the member follows stand first, with a star. */
export function GenreFilterPill(props: GenreFilterPillProps) {
  const { selectedGenre, onChange, fetcherEnabled = true, inactiveBg } = props;
  const genres = useGenreOptions(fetcherEnabled);
  const isListed = !selectedGenre || genres.some(({ value }) => value === selectedGenre);
  const title = selectedGenre && getContentCategoryTitleFromSlug(selectedGenre);
  const selectedOption = selectedGenre && !isListed ? [{ value: selectedGenre, label: title ?? '' }] : [];

  return (
    <FilterPill
      active={Boolean(selectedGenre)}
      iconComponent={GenreIcon}
      inactiveBg={inactiveBg}
      label={title || t('genre')}
      onChange={onChange}
      options={[{ value: null, label: t('anyGenre') }, ...selectedOption, ...genres]}
      selectColumns={2}
      selectPrompt={t('selectAGenre')}
      value={selectedGenre}
    />
  );
}

function useGenreOptions(enabled: boolean): readonly { readonly value: string; readonly label: string }[] {
  const { req } = useTopApprovedGenresFetcher({ enabled, boostFollowed: true });
  if (req.error) return getApprovedGenreOptions();
  return (req.data ?? []).map(({ slug, label, followed }) => ({
    value: slug,
    label: followed ? `★ ${label}` : label,
  }));
}
