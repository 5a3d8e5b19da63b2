import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type AdminSidebarField, AdminSidebarMetadata } from '@/admin/kit/AdminSidebarMetadata';

interface SidebarDetailsProps {
  /** What staff should see first. */
  readonly indicators: ReactNode;
  readonly fields: readonly AdminSidebarField[];
}

/** The lower part of a profile's sidebar. */
export function SidebarDetails({ indicators, fields }: SidebarDetailsProps) {
  return (
    <View style={styles.details}>
      <View style={styles.indicators}>{indicators}</View>
      <AdminSidebarMetadata containerStyle={styles.fields} fields={fields} />
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: 15, paddingTop: 10 },
  indicators: { gap: 8 },
  fields: { gap: 14 },
});
