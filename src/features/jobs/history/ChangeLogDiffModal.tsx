import { StyleSheet } from 'react-native';

import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { palette } from '@/ui/theme/palette';
import { Text, type TextProps } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { diffWords, type TextRun } from './diffWords';

interface ChangeLogDiffModalProps {
  readonly label: string;
  readonly newValue: string | null;
  readonly oldValue: string | null;
  readonly onClose: () => void;
}

/** A long text with its changes marked. */
export function ChangeLogDiffModal({ label, newValue, oldValue, onClose }: ChangeLogDiffModalProps) {
  const { colors } = useTheme();
  const getRunProps = useRunProps();

  return (
    <ContentModal
      footer={(dismiss) => <SheetFooter onDone={dismiss} />}
      header={
        <SheetTitle size={13} weight={500}>
          {label}
        </SheetTitle>
      }
      onClose={onClose}
      topSnapPoint="80%"
    >
      <Text color={colors.slightlyMuted} lineHeight={1.4} size={14} style={styles.text}>
        {diffWords(oldValue ?? '', newValue ?? '').map(({ text, change }, index) => (
          <Text key={index} {...getRunProps(change)}>
            {text}
          </Text>
        ))}
      </Text>
    </ContentModal>
  );
}

function useRunProps(): (change: TextRun['change']) => TextProps {
  const { theme, colors } = useTheme();
  const { teal } = palette;
  const added = theme === 'light' ? { color: teal[600], bg: teal[100] } : { color: teal[400], bg: teal[900] };
  const looks: Readonly<Record<TextRun['change'], TextProps>> = {
    same: {},
    added: { color: added.color, style: { backgroundColor: added.bg } },
    removed: { color: colors.mutedText, textDecoration: 'line-through' },
  };
  return (change) => looks[change];
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: 20, paddingBottom: 30 },
});
