import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { UpdatedValues } from '@/domain/jobs/jobPost';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ChangeLogDiffModal } from './ChangeLogDiffModal';
import { formatChangeLogValue } from './changeLogValues';

const LONGEST_INLINE = 40;

interface TextChange {
  readonly label: string;
  readonly newValue: string | null;
  readonly oldValue: string | null;
}

/** The values that changed; a long one opens with its changes marked. */
export function ChangeLogUpdatedValuesList({ values }: { readonly values: UpdatedValues }) {
  const [opened, setOpened] = useState<TextChange | null>(null);
  const changes = Object.entries(values).map(([label, { newValue, oldValue }]) => ({
    label,
    newValue: formatChangeLogValue(label, newValue),
    oldValue: formatChangeLogValue(label, oldValue),
  }));
  if (changes.length === 0) return null;

  return (
    <View style={{ gap: 3 }}>
      {changes.map((change) => (
        <ChangedValue change={change} key={change.label} onOpen={() => setOpened(change)} />
      ))}
      {opened ? <ChangeLogDiffModal {...opened} onClose={() => setOpened(null)} /> : null}
    </View>
  );
}

function ChangedValue({ change, onOpen }: { readonly change: TextChange; readonly onOpen: () => void }) {
  const { colors } = useTheme();
  const { label, newValue, oldValue } = change;
  const isLong = [newValue, oldValue].some((text) => (text?.length ?? 0) > LONGEST_INLINE);

  if (isLong) {
    return (
      <Pressable accessibilityRole="button" hitSlop={{ top: 10, bottom: 10 }} onPress={onOpen}>
        <Text color={colors.semiMuted} size={14}>
          {`${label}: `}
          <Text textDecoration="underline">{t('viewChanges')}</Text>
        </Text>
      </Pressable>
    );
  }
  return (
    <Text color={colors.semiMuted} size={14}>
      {`${label}: `}
      <Text weight={500}>{newValue}</Text>
      {oldValue === null ? null : '  '}
      {oldValue === null ? null : (
        <Text color={colors.mutedText} textDecoration="line-through">
          {oldValue}
        </Text>
      )}
    </Text>
  );
}
