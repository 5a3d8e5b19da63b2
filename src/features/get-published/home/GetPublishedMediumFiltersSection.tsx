import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getMediums, type Medium } from '@/core/vocabulary/mediums';
import { Link } from '@/ui/navigation/Link';
import { HorizontalScroller } from '@/ui/scrolling/HorizontalScroller';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { GetPublishedSectionTitle } from '../list/GetPublishedSectionTitle';
import { useCallListRoute } from '../list/useCallListRoute';

const HEIGHT = 120;

/** Leads to the calls for print, for the web and so on. */
export function GetPublishedMediumFiltersSection({ paddingLeft }: { readonly paddingLeft: number }) {
  const { isVisible, viewRef } = useScrollViewObservedItem({ id: 'medium-facets', threshold: 0.5 });
  return (
    <View style={{ gap: 20 }}>
      <GetPublishedSectionTitle paddingLeft={paddingLeft} title={t('medium')} />
      <View collapsable={false} ref={viewRef} style={{ height: HEIGHT }}>
        {isVisible ? (
          <HorizontalScroller height={HEIGHT} id="medium-facets" paddingLeft={paddingLeft}>
            <View style={styles.row}>
              {getMediums().map(({ value, label }) => (
                <MediumTile key={value} label={label || value} medium={value} />
              ))}
            </View>
          </HorizontalScroller>
        ) : null}
      </View>
    </View>
  );
}

function MediumTile({ medium, label }: { readonly medium: Medium; readonly label: string }) {
  const { colors } = useTheme();
  const route = useCallListRoute({ medium });
  return (
    <Link {...route} style={[styles.tile, { backgroundColor: colors.panel2 }]}>
      <Text size={30} weight={400}>
        {label}
      </Text>
    </Link>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingRight: 10 },
  tile: {
    width: 240,
    height: HEIGHT,
    justifyContent: 'flex-end',
    paddingHorizontal: 15,
    paddingBottom: 10,
    borderRadius: 10,
  },
});
