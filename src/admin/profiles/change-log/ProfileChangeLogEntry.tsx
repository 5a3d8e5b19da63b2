import { StyleSheet, View } from 'react-native';

import { AdminTable, type AdminTableField } from '@/admin/kit/AdminTable';
import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getChanges, getEditorName, type ProfileChangeLog } from './profileChangeLog';

const COLUMN = { width: `${100 / 3}%` } as const;

/** One change, field by field. */
export function ProfileChangeLogEntry({ entry }: { readonly entry: ProfileChangeLog }) {
  const { colors } = useTheme();
  const fields: AdminTableField<ReturnType<typeof getChanges>[number]>[] = [
    { key: 'name', label: 'Field', cellStyle: COLUMN, render: ({ name }) => <Text>{name}</Text> },
    {
      key: 'newText',
      label: 'New',
      cellStyle: COLUMN,
      render: ({ newText }) => <Text color={colors.successText}>{newText}</Text>,
    },
    {
      key: 'oldText',
      label: 'Old',
      cellStyle: COLUMN,
      render: ({ oldText }) => <Text color={colors.failText}>{oldText}</Text>,
    },
  ];
  return (
    <View style={styles.entry}>
      <Text>
        <Text weight={600}>{getEditorName(entry)}</Text>
        {'  '}
        <Text color={colors.semiMuted} size={12}>
          <NiceDate date={entry.dateCreated} time />
        </Text>
      </Text>
      <AdminTable fields={fields} records={getChanges(entry)} />
    </View>
  );
}

const styles = StyleSheet.create({ entry: { gap: 8, paddingHorizontal: 15, paddingVertical: 12 } });
