import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { JobPost } from '@/domain/jobs/jobPost';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { useTheme } from '@/ui/theme/themes';

import { ApplicantList } from '../applicants/ApplicantList';
import { useApplicantFilters } from '../applicants/useApplicantFilters';
import { JobPostHeaderForClient } from './JobContractHeader';

interface BesideApplicantsProps {
  readonly post: JobPost;
  readonly contractId: number | null;
  readonly children: ReactNode;
}

/** A wide window has everyone who applied beside the application that is open. */
export function BesideApplicants({ post, contractId, children }: BesideApplicantsProps) {
  const { colors } = useTheme();
  const { refreshKey, ...filters } = useApplicantFilters();
  return (
    <View style={[styles.columns, { backgroundColor: colors.bg }]}>
      <View style={[styles.list, { borderColor: colors.divider }]}>
        <TopNavSpacer />
        <JobPostHeaderForClient jobPost={post} />
        {refreshKey ? (
          <View style={styles.fill}>
            <ApplicantList {...filters} post={post} refreshKey={refreshKey} selectedContractId={contractId} />
          </View>
        ) : null}
      </View>
      <View style={styles.fill}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  list: { width: 450, borderRightWidth: 1 },
  fill: { flex: 1 },
});
