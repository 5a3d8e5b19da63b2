import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatNumber } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getPageLinks } from './getPageLinks';
import { PaginatorLink } from './PaginatorLink';

/** What is shown of a list. */
export interface AdminListPage<Row> {
  readonly offset: number;
  readonly limit: number;
  /** Of all pages; null while it is unknown. */
  readonly total: number | null;
  readonly results: readonly Row[];
}

export interface PageLinkProps {
  /** Counted from 0. */
  readonly pageNum: number;
  readonly offset: number;
  readonly limit: number;
  readonly children: ReactNode;
}

interface PaginatorNavProps {
  readonly data: AdminListPage<unknown>;
  /** Leads to one page; without it, the page number of the screen's address changes. */
  readonly linkComponent?: ComponentType<PageLinkProps>;
}

/** Tells which part of a list shows, and leads to the others, above and below it. */
export function AdminPaginator(props: PaginatorNavProps & { readonly children: ReactNode }) {
  const { data, linkComponent, children } = props;
  const { colors } = useTheme();
  const { offset, results, total } = data;
  const range = `${formatNumber(offset + 1)}-${formatNumber(offset + results.length)}`;

  return (
    <View>
      <View style={styles.summary}>
        <Text color={colors.mutedText} size={16}>
          {total === null
            ? t('showingRange', { range })
            : t('showingRangeOfTotal', { range, total: formatNumber(total) })}
        </Text>
      </View>
      <PaginatorNav data={data} linkComponent={linkComponent} />
      <View style={styles.table}>{children}</View>
      <PaginatorNav data={data} linkComponent={linkComponent} />
    </View>
  );
}

export function PaginatorNav({ data, linkComponent: PageLink = PaginatorLink }: PaginatorNavProps) {
  const { colors } = useTheme();
  const { total, limit, offset } = data;
  const pages =
    total === null ? [] : getPageLinks({ current: offset / limit, count: Math.ceil(total / limit) });

  return (
    <View style={styles.nav}>
      {pages.map((pageNum, index) =>
        pageNum === null ? (
          <Text color={colors.muted} key={`gap-${index}`} style={styles.gap}>
            ...
          </Text>
        ) : (
          <PageLink key={pageNum} limit={limit} offset={pageNum * limit} pageNum={pageNum}>
            <PageNumber isCurrent={pageNum * limit === offset} pageNum={pageNum} />
          </PageLink>
        ),
      )}
    </View>
  );
}

function PageNumber({ pageNum, isCurrent }: { readonly pageNum: number; readonly isCurrent: boolean }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.page, { backgroundColor: isCurrent ? colors.semiMuted : colors.panel1 }]}>
      <Text color={isCurrent ? colors.defaultButtonFg : colors.semiMuted} size={16}>
        {formatNumber(pageNum + 1)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { minHeight: 40, paddingBottom: 20 },
  table: { marginVertical: 20 },
  nav: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 32 },
  gap: { marginRight: 5 },
  page: { marginRight: 5, marginBottom: 2, paddingHorizontal: 10, paddingVertical: 5, borderRadius: 4 },
});
