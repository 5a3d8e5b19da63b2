import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { OverlappingHeadshots } from '@/features/people/cards/OverlappingHeadshots';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { ColumnProps } from '../mergeComparison';
import { getSharedCollaborators } from '../mergeRules';
import { ProfileName } from './accountCells';
import { Fact } from './Fact';

const MOST_SHOWN = 20;

/** Who worked with both: they speak for one person. */
export function SharedCollaborators({ isKept, sourceCollabs, destCollabs }: ColumnProps) {
  const { colors } = useTheme();
  if (!isKept) return null;
  const profiles = getSharedCollaborators(destCollabs, sourceCollabs).slice(0, MOST_SHOWN);
  if (profiles.length === 0) return <Fact color={colors.muted}>{t('none')}</Fact>;
  return (
    <View style={styles.people}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <OverlappingHeadshots fadeAfterFirst={false} offset={30} profiles={profiles} size={50} />
      </ScrollView>
      <Text color={colors.muted} size={15}>
        {profiles.map(({ id, slug, fullName }, index) => (
          <Fragment key={id}>
            {index > 0 ? ', ' : null}
            <ProfileName slug={slug}>{fullName}</ProfileName>
          </Fragment>
        ))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ people: { gap: 8 } });
