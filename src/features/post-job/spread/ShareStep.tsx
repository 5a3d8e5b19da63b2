import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { copyJobPostLink } from '@/features/jobs/client/copyJobPostLink';
import { getJobPostContentShareInfo } from '@/features/jobs/client/getJobPostContentShareInfo';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { MegaphoneIcon } from '@/ui/icons/MegaphoneIcon';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import { postJobWords } from '../postJobWords';
import type { PostJobStepViewProps } from '../steps/stepProps';

/** Hands out the address of the new post. */
export function ShareStep({ jobPostFetcher, onContinue }: PostJobStepViewProps['share']) {
  const jobPost = jobPostFetcher.req.data;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [isSharing, setIsSharing] = useState(false);

  return (
    <>
      <StartStepLayout buttons={<ContinueButton onPress={onContinue} />}>
        <View style={styles.content}>
          <MegaphoneIcon color="gradient" size={60} />
          <StartStepHeading subtitle={postJobWords.shareText} title={postJobWords.shareTitle} />
          <View style={styles.buttons}>
            <SimpleButton
              bg={colors.invertedBg}
              color={colors.invertedFg}
              onPress={() => jobPost && void copyJobPostLink(apiClient, jobPost)}
              style="filled"
            >
              {t('copyLink')}
            </SimpleButton>
            <SimpleButton onPress={() => setIsSharing(true)} style="outline">
              {postJobWords.share}
            </SimpleButton>
          </View>
        </View>
      </StartStepLayout>
      {isSharing && jobPost ? (
        <ContentShareModal {...getJobPostContentShareInfo(jobPost)} onClose={() => setIsSharing(false)} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 30 },
  buttons: { width: 260, gap: 10 },
});
