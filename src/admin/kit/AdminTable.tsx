import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { InvariantError, isRecord } from '@/core/errors';
import { titleCase } from '@/core/texts/strings';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { renderFieldValue } from './renderFieldValue';

export interface AdminTableField<Row> {
  /** What the column shows of a record, unless it is drawn by `render`. */
  readonly key: string;
  /** The heading; made from the key when not given. */
  readonly label?: string;
  readonly render?: (row: Row) => unknown;
  readonly headingStyle?: StyleProp<ViewStyle>;
  readonly cellStyle?: StyleProp<ViewStyle>;
}

/** Below it, a column's words break; narrow screens scroll sideways instead. */
const SMALLEST_COLUMN = 110;

interface AdminTableProps<Row> {
  readonly records?: readonly Row[];
  /** All that the first record holds, when not given. */
  readonly fields?: readonly AdminTableField<Row>[];
  /** Rows of the caller's own, in place of records. */
  readonly children?: ReactNode;
}

/** Any list of records, drawn by the kinds of their values. */
export function AdminTable<Row>({ records, fields: givenFields, children }: AdminTableProps<Row>) {
  const { colors } = useTheme();
  const fields = records ? (givenFields ?? getFields(records)) : [];
  const width = `${100 / fields.length}%` as const;

  return (
    <ScrollView
      contentContainerStyle={[styles.fill, { minWidth: fields.length * SMALLEST_COLUMN }]}
      horizontal
    >
      <View style={[styles.table, { borderBottomColor: colors.divider }]}>
        {records ? (
          <>
            <AdminTableTr>
              {fields.map(({ key, label, headingStyle }) => (
                <AdminTableTh key={key} style={[{ width }, headingStyle]}>
                  {label ?? titleCase(key)}
                </AdminTableTh>
              ))}
            </AdminTableTr>
            {records.map((record, index) => (
              // What opens in a row lies over the rows below it.
              <AdminTableTr key={getRowKey(record, index)} style={{ zIndex: records.length - index + 1 }}>
                {fields.map((field) => (
                  <AdminTableTd key={field.key} style={[{ width }, field.cellStyle]}>
                    {renderFieldValue(field, record, colors)}
                  </AdminTableTd>
                ))}
              </AdminTableTr>
            ))}
          </>
        ) : (
          children
        )}
      </View>
    </ScrollView>
  );
}

interface CellProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode | Date;
}

export function AdminTableTr({ style, children }: CellProps) {
  return <View style={[styles.row, style]}>{children as ReactNode}</View>;
}

export function AdminTableTh({ style, children }: CellProps) {
  const { colors } = useTheme();
  return (
    <View
      style={[
        styles.cell,
        { borderBottomWidth: 1, borderColor: colors.divider, backgroundColor: colors.panel0 },
        style,
      ]}
    >
      <Text size={15} weight={500}>
        {children as ReactNode}
      </Text>
    </View>
  );
}

/** Its content may be a plain value: it is shown by its kind. */
export function AdminTableTd({ style, children }: CellProps) {
  const { colors } = useTheme();
  return (
    <View
      style={[
        styles.cell,
        { borderTopWidth: 1, borderColor: colors.divider, backgroundColor: colors.bg },
        style,
      ]}
    >
      {renderFieldValue({ key: '0' }, [children], colors)}
    </View>
  );
}

function getFields<Row>(records: readonly Row[]): AdminTableField<Row>[] {
  const [first] = records;
  if (!isRecord(first)) throw new InvariantError('Missing fields for AdminTable');
  return Object.keys(first).map((key) => ({ key }));
}

function getRowKey(record: unknown, index: number): string {
  const id = isRecord(record) ? record.id : null;
  return String((id as number | string | null | undefined) ?? index);
}

const styles = StyleSheet.create({
  fill: { width: '100%' },
  table: { flex: 1, borderBottomWidth: 1 },
  row: { flexDirection: 'row' },
  cell: { flexGrow: 1, flexShrink: 1, width: 0, minHeight: 40, padding: 10 },
});
