import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { formatWorkTitle } from '@/domain/works/workRules';
import { useEditCreditCallbacks } from '@/features/work/detail/credits/useEditCreditCallbacks';
import { IconLabel } from '@/ui/controls/IconLabel';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { SubjectContext, useSubjectLabels } from '@/ui/controls/subject';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { FastImage } from '@/ui/media/FastImage';
import { getWorkImageInfo } from '@/ui/media/imageUrls';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CreditLine } from './CreditLine';
import { getCreditForReview, isWorkLocked } from './creditReview';

const PICTURE_BOX = { width: 100, height: 150 };

interface VerifyCreditItemProps {
  readonly work: Work;
  readonly viewerSession: LoggedInSession;
  /** Who approves a requested credit. */
  readonly contactPerson: string;
  readonly onRefresh: () => Promise<void>;
}

/** One work, and what the member can do about their credit on it. */
export function VerifyCreditItem({ work, viewerSession, contactPerson, onRefresh }: VerifyCreditItemProps) {
  const { profile } = viewerSession;
  const { colors, isMobile } = useTheme();
  const [isRequesting, setIsRequesting] = useState(false);
  const { onEditCredit, onRemoveCredit, onSuggestCredit, creditModal } = useEditCreditCallbacks({
    workSlug: work.slug,
    contactPerson,
  });
  const credit = getCreditForReview(work.credits, profile.id);

  async function requestCredit() {
    setIsRequesting(true);
    await onSuggestCredit(profile);
    await onRefresh();
    setIsRequesting(false);
  }

  const actions = isWorkLocked(work, viewerSession) ? (
    <Text color={colors.mutedText} size={14}>
      {t('editingNotAllowed')}
    </Text>
  ) : credit ? (
    <>
      <ActionButton icon={EditIcon} onPress={() => onEditCredit(credit, onRefresh)}>
        {t('edit')}
      </ActionButton>
      <ActionButton icon={XThinIcon} onPress={() => void onRemoveCredit(credit, onRefresh)}>
        {t('remove')}
      </ActionButton>
    </>
  ) : (
    <View style={isRequesting && styles.faint}>
      <ActionButton disabled={isRequesting} icon={PlusThinIcon} onPress={() => void requestCredit()}>
        {t('request')}
      </ActionButton>
    </View>
  );

  return (
    <View style={styles.row}>
      <WorkPicture work={work} />
      <View style={[styles.details, !isMobile && styles.wideDetails]}>
        <View style={!isMobile && styles.wideCredit}>
          {credit ? (
            <CreditLine profile={profile} text={credit.specialtyNames.join(', ')} title={profile.fullName}>
              {credit.status === 'suggested' ? <PendingNotice name={contactPerson} /> : null}
            </CreditLine>
          ) : (
            <CreditLine text={t('youMayRequestCredit')} title={t('notCredited')} />
          )}
        </View>
        <View style={isMobile ? styles.actions : styles.wideActions}>
          <SubjectContext value={formatWorkTitle(work, profile.id)}>{actions}</SubjectContext>
        </View>
      </View>
      {creditModal}
    </View>
  );
}

function WorkPicture({ work }: { readonly work: Work }) {
  const { url, width, height } = getWorkImageInfo(work, { size: 'verySmall' });
  const scale = Math.min(PICTURE_BOX.width / width, PICTURE_BOX.height / height);
  return (
    <View style={styles.picture}>
      <FastImage height={height * scale} sourceUrl={url} width={width * scale} />
    </View>
  );
}

function PendingNotice({ name }: { readonly name: string }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.notice, { backgroundColor: colors.panel2 }]}>
      <ClockIcon color={colors.semiMuted} size={18} />
      <View style={styles.noticeWords}>
        <Text color={colors.fg} size={12} weight={600}>
          {t('creditRequested')}
        </Text>
        <Text color={colors.semiMuted} size={12}>
          {t('nameMustApprove', { name })}
        </Text>
      </View>
    </View>
  );
}

interface ActionButtonProps {
  readonly icon: ComponentType<IconProps>;
  readonly disabled?: boolean;
  readonly onPress: () => void;
  readonly children: string;
}

function ActionButton({ icon, disabled, onPress, children }: ActionButtonProps) {
  const { colors } = useTheme();
  const labelOf = useSubjectLabels();
  return (
    <View style={styles.action}>
      <SimpleButton
        accessibilityLabel={labelOf(children)}
        disabled={disabled}
        height={32}
        onPress={onPress}
        style="outline"
      >
        <IconLabel color={colors.fg} icon={icon} iconSize={16} textSize={14}>
          {children}
        </IconLabel>
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15 },
  picture: { width: PICTURE_BOX.width, alignItems: 'center', justifyContent: 'center' },
  details: { flex: 1, gap: 15 },
  wideDetails: { flexDirection: 'row', alignItems: 'center' },
  wideCredit: { flex: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  wideActions: { width: 120, gap: 10 },
  action: { minWidth: 110 },
  faint: { opacity: 0.5 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 5, padding: 10, borderRadius: 8 },
  noticeWords: { flex: 1, gap: 2 },
});
