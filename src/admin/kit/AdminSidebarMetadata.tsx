import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/translations';
import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export interface AdminSidebarField {
  /** Tells the rows of a list apart. */
  readonly label: string;
  /** Yes and no are given as words. */
  readonly value: ReactNode | Date;
  /** The label stands above the value. */
  readonly stacked?: boolean;
  /** Leaves out the row when there is no value. */
  readonly hideBlank?: boolean;
}

/** A value that is a date; null where there is none. */
export const toDate = (time: number | null | undefined): Date | null => (time ? new Date(time) : null);

interface RowLook {
  readonly labelAlign?: TextStyle['textAlign'];
  /** Widens the column of the labels. */
  readonly labelStyle?: StyleProp<ViewStyle>;
}

interface AdminSidebarMetadataProps extends RowLook {
  readonly fields: readonly (AdminSidebarField & { readonly hidden?: boolean })[];
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly fieldStyle?: StyleProp<ViewStyle>;
}

/** What staff know of a record, as rows of a small label and a value. */
export const AdminSidebarMetadata = memo(function AdminSidebarMetadata(props: AdminSidebarMetadataProps) {
  const { fields, containerStyle, fieldStyle, labelAlign, labelStyle } = props;
  return (
    <View style={containerStyle}>
      {fields.map(({ hidden, ...field }) =>
        hidden ? null : (
          <AdminSidebarMetadataField
            {...field}
            key={field.label}
            labelAlign={labelAlign}
            labelStyle={labelStyle}
            style={fieldStyle}
          />
        ),
      )}
    </View>
  );
});

interface AdminSidebarMetadataFieldProps extends AdminSidebarField, RowLook {
  readonly style?: StyleProp<ViewStyle>;
}

export function AdminSidebarMetadataField(props: AdminSidebarMetadataFieldProps) {
  const { label, value, stacked = false, hideBlank, labelAlign, labelStyle, style } = props;
  const { colors } = useTheme();
  if (hideBlank && !value) return null;

  return (
    <View style={[!stacked && styles.beside, style]}>
      <View style={[stacked ? styles.above : styles.column, labelStyle]}>
        <Text align={labelAlign} color={colors.semiMuted} size={13}>
          {label}
        </Text>
      </View>
      <View style={!stacked && styles.value}>
        <FieldValue value={value} />
      </View>
    </View>
  );
}

function FieldValue({ value }: Pick<AdminSidebarField, 'value'>) {
  const { colors } = useTheme();
  if (value === null) return <Text color={colors.muted}>{t('none')}</Text>;
  if (typeof value === 'string' || typeof value === 'number') return <Text>{value || t('none')}</Text>;
  if (!(value instanceof Date)) return value;
  return (
    <Text>
      <NiceDate date={value} time />
    </Text>
  );
}

const styles = StyleSheet.create({
  beside: { flexDirection: 'row', gap: 5 },
  column: { width: 80, paddingTop: 1 },
  above: { paddingTop: 1, paddingBottom: 5 },
  value: { flex: 1 },
});
