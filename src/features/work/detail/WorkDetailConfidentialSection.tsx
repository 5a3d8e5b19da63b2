import { Pressable, StyleSheet, View } from 'react-native';

import { Piece } from '@/core/Piece';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { canViewPrivateWorkInfo } from '@/domain/profile/permissions';
import { useWorkOwnerInfoFetcher } from '@/domain/works/useWorkOwnerInfoFetcher';
import type { Work } from '@/domain/works/work';
import { shouldShowWorkSecurityInfo } from '@/domain/works/workSecurity';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { Tooltip } from '@/ui/controls/Tooltip';
import { useToggleState } from '@/ui/controls/useToggleState';
import { HelpCircleOutlineIcon } from '@/ui/icons/HelpCircleOutlineIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { WorkSecurityInfo } from '../item/WorkSecurityInfo';
import { SubmissionDisplay } from './SubmissionDisplay';

interface ConfidentialSectionProps {
  readonly work: Work;
  /** Loads the work again. */
  readonly onRefresh: () => void;
}

/** Tells those behind a work what others don't get to see. */
export function WorkDetailConfidentialSection(props: ConfidentialSectionProps) {
  return canViewPrivateWorkInfo(useSession(), props.work) ? <ConfidentialPanel {...props} /> : null;
}

function ConfidentialPanel({ work, onRefresh }: ConfidentialSectionProps) {
  const session = useSession();
  const { colors } = useTheme();
  const [isAdminMode] = useAdminModeToggle();
  const { ownerInfo, refresh } = useWorkOwnerInfoFetcher(work);
  const submissions = ownerInfo?.submissions ?? [];
  const hasSecurityInfo = shouldShowWorkSecurityInfo(session, work);
  const hasInfo = submissions.length > 0 || hasSecurityInfo;
  if (!isLoggedIn(session) || (!hasInfo && !isAdminMode)) return null;

  return (
    <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
      {hasInfo ? <Heading /> : null}
      {hasSecurityInfo ? <WorkSecurityInfo textColor={colors.semiMuted} textSize={12} work={work} /> : null}
      {submissions.length > 0 ? (
        <View style={styles.submissions}>
          <Text size={12}>{t('submissions')}</Text>
          {submissions.map((submission) => (
            <SubmissionDisplay
              color={colors.semiMuted}
              key={submission.id}
              session={session}
              size={12}
              submission={submission}
            />
          ))}
        </View>
      ) : null}
      {isAdminMode ? (
        <>
          <Text accessibilityRole="header" size={18} weight={500}>
            {t('adminInfo')}
          </Text>
          <Piece
            view="AdminSidebarWorkContent"
            onRefresh={() => {
              onRefresh();
              void refresh();
            }}
            ownerInfo={ownerInfo}
            work={work}
          />
        </>
      ) : null}
    </View>
  );
}

function Heading() {
  const { colors } = useTheme();
  const [isExplained, toggleExplained] = useToggleState(false);
  return (
    <Pressable
      accessibilityHint={t('confidentialDesc')}
      accessibilityLabel={t('confidential')}
      accessibilityRole="button"
      aria-expanded={isExplained}
      hitSlop={15}
      onPress={toggleExplained}
      style={styles.heading}
    >
      <Text size={12} weight={500}>
        {t('confidential')}
      </Text>
      <Tooltip bg={colors.panel3} placement="bottom" tip={t('confidentialDesc')} visible={isExplained}>
        <HelpCircleOutlineIcon color={colors.semiMuted} size={14} />
      </Tooltip>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, marginHorizontal: 15, marginTop: 20, padding: 15, borderRadius: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 5, zIndex: 1 },
  submissions: { gap: 4 },
});
