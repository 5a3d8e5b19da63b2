import { Fragment, isValidElement, type ReactNode } from 'react';

import { isRecord } from '@/core/errors';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { XThickIcon } from '@/ui/icons/XThickIcon';
import { NiceDate } from '@/ui/theme/NiceDate';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

interface ValueField<Row> {
  readonly key: string;
  readonly render?: (row: Row) => unknown;
}

/** Shows whatever a record holds in the way that suits its kind. */
export function renderFieldValue<Row>(field: ValueField<Row>, row: Row, colors: ThemeColors): ReactNode {
  const value = field.render ? field.render(row) : readField(row, field.key);

  if (value === null) return null;
  if (Array.isArray(value)) {
    return value.map((_, index) => (
      <Fragment key={index}>{renderFieldValue({ key: String(index) }, value, colors)}</Fragment>
    ));
  }
  if (typeof value === 'string' || typeof value === 'number') return <Text size={16}>{value}</Text>;
  if (typeof value === 'boolean') {
    return value ? (
      <CheckThickIcon color={colors.successText} size={16} />
    ) : (
      <XThickIcon color={colors.failText} size={12} />
    );
  }
  if (value instanceof Date) {
    return (
      <Text size={16}>
        <NiceDate date={value} time />
      </Text>
    );
  }
  if (isValidElement(value)) return value;
  return <Text color={colors.warningBg}>[invalid render value]</Text>;
}

function readField(row: unknown, key: string): unknown {
  return isRecord(row) && Object.hasOwn(row, key) ? row[key] : undefined;
}
