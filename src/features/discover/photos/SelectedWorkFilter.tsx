import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useWorkFetcher } from '@/domain/works/useWorkFetcher';
import { useSensitiveContentState } from '@/features/safety/sensitive-content/SensitiveContentProvider';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { HeroCard } from '@/ui/media/HeroCard';
import { getScaledImageWidthHeight } from '@/ui/media/imageUrls';
import { WorkDetailLink } from '@/ui/navigation/WorkDetailLink';
import { Center } from '@/ui/theme/Box';
import { useTheme } from '@/ui/theme/themes';

import { ImageFilter } from './ImageFilter';

interface SelectedWorkFilterProps {
  readonly workSlug: string;
  /** The search: from the work, the member goes on through what it found. */
  readonly collectionId: string;
  readonly size: number;
  readonly onRemove: () => void;
}

/** The work whose like is searched for. */
export function SelectedWorkFilter({ workSlug, collectionId, size, onRemove }: SelectedWorkFilterProps) {
  const { colors } = useTheme();
  const { data: work, error } = useWorkFetcher({ slug: workSlug, revalidate: false }).req;
  const { isSensitive, showSensitive, alwaysShowSensitive } = useSensitiveContentState({
    key: workSlug,
    hasSensitiveContent: work?.hasSensitiveContent,
  });
  const isCovered = isSensitive && !showSensitive && !alwaysShowSensitive;
  if (!work?.width || !work.height) {
    const square = (
      <View style={{ width: size, height: size, backgroundColor: error ? colors.panel2 : undefined }} />
    );
    // A work that is gone must not stay in the search for good.
    return error ? (
      <ImageFilter height={size} image={square} onRemove={onRemove} size={size} width={size} />
    ) : (
      square
    );
  }

  const [width, height] = getScaledImageWidthHeight(work.width, work.height, size, size);
  return (
    <ImageFilter
      height={height}
      image={
        <WorkDetailLink
          accessibilityLabel={t('photoLike')}
          params={{ collectionId }}
          routeName="standalone-work-detail"
          slug={workSlug}
        >
          <HeroCard
            aspectRatio={width / height}
            borderRadius={0}
            shadeOpacity={0}
            size="small"
            work={isCovered ? null : work}
          >
            {isCovered ? (
              <Center height="100%">
                <SensitiveContentIcon color={colors.semiMuted} size={18} />
              </Center>
            ) : null}
          </HeroCard>
        </WorkDetailLink>
      }
      onRemove={onRemove}
      size={size}
      width={width}
    />
  );
}
