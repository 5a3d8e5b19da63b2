import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { RouteRecord } from '@/navigation/routeNames';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ProgressBar } from './ProgressBar';
import { useFirstLine } from './useFirstLine';

const BOX = 16;
const LINE_HEIGHT = 1.3;
/** Between two tasks: with a line of text, as much as a thumb needs. */
export const TASK_GAP = 26;

interface ChecklistTask {
  readonly completed: boolean;
  /** Where the task is done. */
  readonly route?: RouteRecord | null;
  /** Serves when there is no route. */
  readonly onPress?: (() => void) | null;
}

interface ChecklistItemProps {
  readonly task: ChecklistTask;
  /** The place in the list; it changes nothing. */
  readonly step?: number;
  readonly children?: ReactNode;
}

/** One task, ticked when it is done. A press leads to where it is done. */
export function ChecklistItem({ task, children }: ChecklistItemProps) {
  const { completed, route, onPress } = task;
  const { theme, colors } = useTheme();
  const { markTop } = useFirstLine({ markSize: BOX, textSize: 14, lineHeight: LINE_HEIGHT });
  const doneColor = theme === 'dark' ? colors.veryMuted : colors.semiMuted;

  const row = (
    <View style={styles.item}>
      <View
        accessibilityLabel={completed ? t('done') : undefined}
        accessibilityRole={completed ? 'image' : undefined}
        style={[
          styles.box,
          { marginTop: markTop },
          completed ? { backgroundColor: doneColor, borderColor: doneColor } : { borderColor: colors.muted },
        ]}
      >
        {completed ? <CheckThickIcon color={colors.defaultButtonFg} size={10} /> : null}
      </View>
      <Text
        color={completed ? colors.mutedText : colors.fg}
        lineHeight={LINE_HEIGHT}
        size={14}
        style={styles.label}
        textDecoration={completed ? 'none' : 'underline'}
        weight={500}
      >
        {children}
      </Text>
    </View>
  );

  if (route)
    return (
      <Link {...route} hitSlop={TASK_GAP / 2}>
        {row}
      </Link>
    );
  if (!onPress) return row;
  return (
    <Pressable accessibilityRole="button" hitSlop={TASK_GAP / 2} onPress={onPress}>
      {row}
    </Pressable>
  );
}

interface ChecklistContainerProps {
  readonly title: string;
  readonly subtitle?: string;
  /** 0 to 100. */
  readonly progressPercent: number;
  readonly children?: ReactNode;
  readonly footerContent?: ReactNode;
}

/** A panel with a list of tasks and how much of them is done. */
export function ChecklistContainer(props: ChecklistContainerProps) {
  const { title, subtitle, progressPercent, children, footerContent } = props;
  const { colors } = useTheme();

  return (
    <View style={[styles.panel, { backgroundColor: colors.bg, borderColor: colors.darkDivider }]}>
      <View style={styles.column}>
        <Text accessibilityRole="header" color={colors.fg} size={16} weight={600}>
          {title}
        </Text>
        {subtitle ? (
          <Text color={colors.semiMuted} lineHeight={1.3} size={12} style={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
        <View style={styles.progress}>
          <ProgressBar fill="gradient" height={5} percent={progressPercent} />
        </View>
        <View style={styles.items}>{children}</View>
        {footerContent}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  box: {
    width: BOX,
    height: BOX,
    borderWidth: 1,
    borderRadius: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flexShrink: 1 },
  panel: {
    paddingTop: 20,
    paddingHorizontal: 20,
    paddingBottom: 30,
    borderWidth: 1,
    borderRadius: 10,
    alignItems: 'center',
    overflow: 'hidden',
  },
  column: { width: '100%', maxWidth: 320 },
  subtitle: { marginTop: 5 },
  progress: { marginTop: 10, marginBottom: 20 },
  items: { width: 250, gap: TASK_GAP },
});
