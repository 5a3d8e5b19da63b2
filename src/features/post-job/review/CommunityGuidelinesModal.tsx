import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { CommunityGuidelinesContent } from '@/features/job-contracts/draft/CommunityGuidelinesContent';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SlideIn } from '@/ui/theme/SlideIn';

import { postJobFormWords } from '../postJobFormWords';

interface CommunityGuidelinesModalProps {
  readonly jobPost: JobPost;
  readonly onAgree: () => Promise<void>;
  /** Also called when the sheet is closed in any other way. */
  readonly onDisagree: () => void;
}

/** What a client agrees to before members see the job. */
export function CommunityGuidelinesModal({ jobPost, onAgree, onDisagree }: CommunityGuidelinesModalProps) {
  const { bottom } = useAppInsets();
  const [isBusy, setIsBusy] = useState(false);
  const agree = async () => {
    setIsBusy(true);
    await onAgree();
    setIsBusy(false);
  };

  return (
    <ContentModal
      accessibilityLabel={t('communityGuidelines')}
      closeOnNav
      footer={(dismiss) => (
        <SlideIn delay={100} direction="up">
          <View style={[styles.footer, { paddingBottom: Math.max(15, bottom) }]}>
            <SimpleButton
              disabled={isBusy}
              loading={isBusy}
              onPress={() => void agree()}
              style="primary"
              textWeight={600}
            >
              {postJobFormWords.agreeAndPost}
            </SimpleButton>
            <SimpleButton onPress={dismiss} style="outline">
              {t('iDoNotAgree')}
            </SimpleButton>
          </View>
        </SlideIn>
      )}
      onClose={onDisagree}
      topSnapPoint="85%"
    >
      <View style={styles.body}>
        <CommunityGuidelinesContent isClient jobPost={jobPost} />
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  body: { width: '100%', maxWidth: 450, alignSelf: 'center', padding: 20, paddingTop: 30 },
  footer: {
    width: '100%',
    maxWidth: 450,
    alignSelf: 'center',
    gap: 10,
    paddingHorizontal: 20,
    paddingTop: 10,
  },
});
