import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isTalentAgencySpecialty } from '@/domain/specialties/specialties';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { JOBS_WHAT_TO_DO_NEXT_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AddToRosterButton } from './AddToRosterButton';
import { ChatButton } from './ChatButton';
import type { JobContractStatusActionsProps } from './JobContractStatusActions';
import { ACCEPTED_COLOR } from './statusColors';

/** What two sides do who have agreed. */
export function AcceptedContractActions(props: JobContractStatusActionsProps) {
  const { jobPost, contract, situation, onClosePost } = props;
  const { colors } = useTheme();
  const { isClient, isScouting, isPostClosed, hasOtherLeft, hasFixedPlaces } = situation;
  const { posterProfile } = jobPost;
  const isScout =
    isClient && isScouting && !hasOtherLeft && isTalentAgencySpecialty(posterProfile.defaultSpecialtyName);
  const onChat = hasOtherLeft ? undefined : props.onChat;
  const mayClosePost = isClient && !isScouting && !hasFixedPlaces && !isPostClosed;

  return (
    <View style={styles.column}>
      {isScout ? <AddToRosterButton agency={posterProfile} profile={contract.applicantProfile} /> : null}
      {onChat && isScout ? (
        <SimpleButton onPress={() => onChat()} outlineColor={colors.fgTranslucent} style="outline">
          {t('discussNextSteps')}
        </SimpleButton>
      ) : null}
      {onChat && !isScout ? (
        <ChatButton
          color={ACCEPTED_COLOR}
          label={t('discussNextSteps')}
          onPress={onChat}
          style="filled"
          toProfile={isClient ? contract.applicantProfile : posterProfile}
        />
      ) : null}
      <HelpDocModalToggle articleId={JOBS_WHAT_TO_DO_NEXT_ARTICLE_ID}>
        {(open) => (
          <UnderlineButton color={colors.fg} onPress={open} textSize={14}>
            {t('recommendedNextSteps')}
          </UnderlineButton>
        )}
      </HelpDocModalToggle>
      {mayClosePost && onClosePost ? (
        <View style={[styles.box, { borderColor: colors.fgTranslucent }]}>
          <Text center>{t('finishedAcceptingApplicants')}</Text>
          <SimpleButton
            height={32}
            onPress={() => onClosePost()}
            outlineColor={colors.fgTranslucent}
            style="outline"
            textSize={14}
          >
            {t('closeJobPost')}
          </SimpleButton>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  box: { gap: 10, padding: 15, borderWidth: 1, borderRadius: 10 },
});
