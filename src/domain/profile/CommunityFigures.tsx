import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getAgencyCount, getMemberCount, getPublisherCount } from './memberCounts';

const ROUND = 10_000;

interface TextSizes {
  readonly size: number;
  readonly labelSize: number;
}

/** How large the community is. */
export function CommunityFigures(sizes: TextSizes) {
  return (
    <EvenlySplitRow spacer={10}>
      <Figure {...sizes} label={t('membersFigure')} value={Math.floor(getMemberCount() / ROUND) * ROUND} />
      <Figure {...sizes} label={t('publishersFigure')} value={getPublisherCount()} />
      <Figure {...sizes} label={t('agenciesFigure')} value={getAgencyCount()} />
    </EvenlySplitRow>
  );
}

function Figure({
  value,
  label,
  size,
  labelSize,
}: TextSizes & { readonly value: number; readonly label: string }) {
  const { colors } = useTheme();
  return (
    <View accessible>
      <Text adjustsFontSizeToFit center numberOfLines={1} size={size} weight={600}>
        {`${value.toLocaleString()}+`}
      </Text>
      <Text adjustsFontSizeToFit center color={colors.mutedText} numberOfLines={1} size={labelSize}>
        {label}
      </Text>
    </View>
  );
}
