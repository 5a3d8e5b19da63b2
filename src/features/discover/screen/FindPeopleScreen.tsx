import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getDiscoverRoute } from '@/navigation/routeHelpers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { parseDiscoverFilters } from '../filters/discoverFilters';
import { FindPeopleContent } from './FindPeopleContent';
import { useTrackDiscoverView } from './useTrackDiscoverView';

/** Once the title has gone, faces would show behind the back button. */
const TITLE_HEIGHT = 40;

/** A search for people, opened with whatever it is to look for. */
export function FindPeopleScreen() {
  const [isOverCards, setIsOverCards] = useState(false);
  useTrackDiscoverView(
    { title: t('findPeople'), eventType: 'viewedFindPeople' },
    parseDiscoverFilters(useRouteParams()),
  );

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav
          backFallbackRoute={getDiscoverRoute({ refreshKey: null })}
          bg={isOverCards ? darkColors.bg : null}
          touchThrough={!isOverCards}
        />
        <FindPeopleContent onScroll={(offset) => setIsOverCards(offset > TITLE_HEIGHT)} />
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
