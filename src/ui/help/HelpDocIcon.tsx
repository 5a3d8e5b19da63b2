import type { ReactNode } from 'react';
import { type Insets, Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { linkKeys } from '@/platform/linkKeys';
import { useSubjectLabels } from '@/ui/controls/subject';
import { HelpCircleOutlineIcon } from '@/ui/icons/HelpCircleOutlineIcon';
import { openOutside } from '@/ui/navigation/openOutside';
import { type FontWeight, Text } from '@/ui/theme/Text';

import { getHelpCenterUrl, type HelpArticleId } from './helpArticles';
import { HelpDocModalToggle } from './HelpDocModal';

interface HelpDocIconProps {
  readonly articleId: HelpArticleId;
  readonly size: number;
  readonly color?: string;
  readonly label?: ReactNode;
  readonly labelWeight?: FontWeight;
  readonly labelUnderline?: boolean;
  readonly labelPosition?: 'left' | 'right';
  readonly hitSlop?: number | Insets;
  /** "modal" shows the article over the screen; anything else leaves the app. */
  readonly display?: string;
}

/** A question mark that opens a help article. */
export function HelpDocIcon(props: HelpDocIconProps) {
  const { articleId, size, color, label, labelWeight = 500, labelUnderline, labelPosition = 'right' } = props;
  const { display = 'modal' } = props;
  const labelOf = useSubjectLabels();
  const margin = Math.max(0, (44 - size) / 2);
  // What the icon explains often begins close below it.
  const hitSlop = props.hitSlop ?? { top: margin + 10, bottom: margin, left: margin, right: margin };
  const isText = typeof label === 'string';
  /** A label that is a view says itself what it says. */
  const name = isText ? label : label ? undefined : labelOf(t('help'));

  const content = (
    <View style={[styles.row, labelPosition === 'left' && styles.labelFirst]}>
      <HelpCircleOutlineIcon color={color} size={size} />
      {isText ? (
        <Text
          color={color}
          size={size - 2}
          style={styles.label}
          textDecoration={labelUnderline ? 'underline' : undefined}
          weight={labelWeight}
        >
          {label}
        </Text>
      ) : (
        label
      )}
    </View>
  );

  if (display === 'modal') {
    return (
      <HelpDocModalToggle
        accessibilityLabel={name}
        articleId={articleId}
        closeLabel={t('done')}
        hitSlop={hitSlop}
      >
        {content}
      </HelpDocModalToggle>
    );
  }
  const openPage = () => openOutside(getHelpCenterUrl(articleId));
  return (
    <Pressable
      accessibilityLabel={name}
      accessibilityRole="link"
      {...linkKeys}
      hitSlop={hitSlop}
      onPress={openPage}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  labelFirst: { flexDirection: 'row-reverse' },
  label: { flexGrow: 1, flexShrink: 1 }, // a phone gives "flex" no width where the row is only as wide as its words
});
