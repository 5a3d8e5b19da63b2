import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { getWorkSearchRoute } from '@/navigation/routeHelpers';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { Link } from '@/ui/navigation/Link';
import { type FontWeight, Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface WorkDetailItemMoreLinkProps {
  readonly work: Pick<Work, 'slug'>;
  /** Where the link stands. */
  readonly source: string;
  readonly label?: string;
  readonly height?: number;
  readonly textSize?: number;
  readonly textWeight?: FontWeight;
  readonly iconSize?: number;
  readonly color?: string;
  readonly bg?: string;
  readonly borderColor?: string;
  readonly showArrow?: boolean;
}

/** Leads to photos like this one. */
export function WorkDetailItemMoreLink(props: WorkDetailItemMoreLinkProps) {
  const { work, source, label, height = 36, textSize = 14, textWeight = 500, iconSize = 14 } = props;
  const { colors } = useTheme();
  const color = props.color ?? colors.fg;
  const margin = Math.max(0, (44 - height) / 2);

  return (
    <Link
      {...getWorkSearchRoute({ workSlug: work.slug }, source)}
      accessibilityLabel={label ?? t('moreLikeThis')}
      hitSlop={margin}
    >
      <View
        style={[
          styles.pill,
          {
            height,
            paddingHorizontal: height / 2,
            backgroundColor: props.bg ?? colors.bg,
            borderColor: props.borderColor ?? colors.transparent,
          },
        ]}
      >
        <SearchIcon color={color} size={iconSize} />
        {label ? (
          <Text color={color} numberOfLines={1} size={textSize} style={styles.label} weight={textWeight}>
            {label}
          </Text>
        ) : null}
        {props.showArrow ? (
          <View style={styles.arrow}>
            <ChevronRightIcon color={colors.fg} size={10} />
          </View>
        ) : null}
      </View>
    </Link>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', borderRadius: 60, borderWidth: 1 },
  label: { flexShrink: 1, marginLeft: 6 },
  arrow: { width: 20, marginLeft: 1, alignItems: 'center' },
});
