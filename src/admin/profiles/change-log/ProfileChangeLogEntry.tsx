import { AdminTable } from '@/admin/kit/AdminTable';
import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LogEntry } from '../displays/LogEntry';
import { getChanges, getEditorName, type ProfileChangeLog } from './profileChangeLog';

const COLUMN = { width: `${100 / 3}%` } as const;

/** One change, field by field. */
export function ProfileChangeLogEntry({ entry }: { readonly entry: ProfileChangeLog }) {
  const { colors } = useTheme();
  const createField = (key: 'name' | 'newText' | 'oldText', label: string, color: string) => ({
    key,
    label,
    cellStyle: COLUMN,
    render: (change: ReturnType<typeof getChanges>[number]) => <Text color={color}>{change[key]}</Text>,
  });
  const fields = [
    createField('name', t('updatedField'), colors.fg),
    createField('newText', t('new'), colors.successText),
    createField('oldText', t('oldValue'), colors.failText),
  ];
  return (
    <LogEntry date={entry.dateCreated} heading={getEditorName(entry)}>
      <AdminTable fields={fields} records={getChanges(entry)} />
    </LogEntry>
  );
}
