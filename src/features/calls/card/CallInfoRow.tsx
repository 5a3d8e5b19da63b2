import { StyleSheet, View } from 'react-native';

import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { getContentCategoryTitleFromSlug, isApprovedGenre } from '@/core/vocabulary/genres';
import { isCategoryClosed } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { getProfileBadgeLabel } from '@/features/people/renderProfileSpecialtyContent';
import { StarFilledIcon } from '@/ui/icons/StarFilledIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { SocialScoreBarSmall } from '../insights/SocialScoreBarSmall';
import { Deadline } from './Deadline';

export interface CallInfoRowOptions {
  readonly showMedium?: boolean;
  readonly showGenre?: boolean;
  /** The publisher's. */
  readonly showLevel?: boolean;
  readonly showDeadline?: boolean;
  /** How far the publisher reaches; the deadline goes before it. */
  readonly showSocial?: boolean;
  readonly showSocialCount?: boolean;
  readonly infoSize?: number;
}

/** What kind of call it is, in one line. */
export function CallInfoRow(props: CallInfoRowOptions & { readonly category: SubmissionCategory }) {
  const { category, showMedium, showGenre, showLevel, showDeadline, showSocial, infoSize = 11 } = props;
  const { colors } = useTheme();
  const { owner } = category;
  const isClosed = useAsTimePasses(() => isCategoryClosed(category));
  const genre = showGenre ? category.genres.slice(0, 1).find(isApprovedGenre) : undefined;
  const level = showLevel ? getProfileBadgeLabel(owner) : 'basic';
  const social = showSocial && !showDeadline ? owner.social : undefined;
  if (!showMedium && !genre && level === 'basic' && !showDeadline && !social) return null;

  return (
    <View style={styles.row}>
      {showMedium ? (
        <Text
          caps
          color={colors.semiMuted}
          numberOfLines={1}
          size={infoSize}
          style={styles.medium}
          weight={600}
        >
          {category.medium}
        </Text>
      ) : null}
      {genre ? (
        <Text color={colors.muted} numberOfLines={1} size={infoSize} style={styles.genre} weight={500}>
          {`#${getContentCategoryTitleFromSlug(genre)}`}
        </Text>
      ) : null}
      {level === 'basic' ? null : (
        <View style={styles.level}>
          <StarFilledIcon color={colors.muted} size={9} />
          <Text color={colors.muted} size={props.infoSize ?? 10} weight={600}>
            {level.toUpperCase()}
          </Text>
        </View>
      )}
      <View style={styles.rest} />
      {showDeadline ? (
        <Deadline closeDate={category.closeDate} isClosed={isClosed} />
      ) : social ? (
        <SocialScoreBarSmall
          showCount={props.showSocialCount}
          social={social}
          summary={owner.summary ?? null}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  medium: { flexShrink: 0 },
  genre: { flexShrink: 1 },
  level: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  rest: { flex: 1 },
});
