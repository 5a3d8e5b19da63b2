import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { Gradient } from '@/platform/Gradient';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { JOBS_WRITING_DESCRIPTION_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { LinkIcon } from '@/ui/icons/LinkIcon';
import { ShareOutlineIcon } from '@/ui/icons/ShareOutlineIcon';
import { TextLink } from '@/ui/navigation/Link';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { copyJobPostLink } from './copyJobPostLink';
import { getJobPostContentShareInfo } from './getJobPostContentShareInfo';
import { getJobPostEditRoute } from './getJobPostEditRoute';
import { TipItem, TipText } from './TipItem';
import { TipsIcon } from './TipsIcon';

interface JobPostClientTipsModalProps {
  readonly jobPost: JobPost;
  /** Goes on to the post's editing in a way of the caller's own. */
  readonly onEdit?: () => void;
  readonly onClose: () => void;
}

/** How to get more applicants. */
export function JobPostClientTipsModal({ jobPost, onEdit, onClose }: JobPostClientTipsModalProps) {
  const { colors, isMobile } = useTheme();
  const router = useRouter();
  const side = isMobile ? 15 : 30;
  const edit = onEdit ?? (() => router.navigate(getJobPostEditRoute(jobPost)));

  return (
    <ContentModal
      footer={<Footer onClose={onClose} onEdit={edit} side={side} />}
      onClose={onClose}
      topSnapPoint="80%"
    >
      <View style={[styles.body, { paddingHorizontal: side }]}>
        <View style={[styles.badge, { backgroundColor: colors.tips }]}>
          <TipsIcon color="#000000" size={20} />
        </View>
        <Text accessibilityRole="header" center size={24} style={styles.title} weight={600}>
          {t('jobTipsTitle')}
        </Text>
        <View style={styles.tips}>
          <TipItem num={1} title={t('tipShare')}>
            <ShareButtons jobPost={jobPost} />
          </TipItem>
          <TipItem num={2} title={t('tipBestPhotos')}>
            <TipText>
              {`${t('tipBestPhotosText')} `}
              <TextLink textDecoration="underline" {...getProfileRoute(jobPost.posterProfile.slug)}>
                {t('tipBestPhotosLink')}
              </TextLink>
            </TipText>
          </TipItem>
          <TipItem num={3} title={t('tipPay')}>
            {t('tipPayText')}
          </TipItem>
          <TipItem num={4} title={t('tipDescription')}>
            <HelpDocModalToggle articleId={JOBS_WRITING_DESCRIPTION_ARTICLE_ID} hitSlop={12}>
              <Text color={colors.semiMuted} size={14} textDecoration="underline">
                {t('howToWriteAJobDescription')}
              </Text>
            </HelpDocModalToggle>
          </TipItem>
          <TipItem num={5} title={t('tipMoodBoard')}>
            {t('tipMoodBoardText')}
          </TipItem>
        </View>
      </View>
    </ContentModal>
  );
}

function ShareButtons({ jobPost }: { readonly jobPost: JobPost }) {
  const { colors } = useTheme();
  const apiClient = useApiClient();
  const [isSharing, , share, endSharing] = useToggleState(false);
  const buttons = [
    { icon: LinkIcon, label: t('copyLinkButton'), onPress: () => void copyJobPostLink(apiClient, jobPost) },
    { icon: ShareOutlineIcon, label: t('share'), onPress: share },
  ];

  return (
    <View style={styles.buttons}>
      {buttons.map(({ icon: Icon, label, onPress }) => (
        <View key={label} style={styles.button}>
          <SimpleButton
            accessibilityLabel={label}
            bg={colors.panel2}
            height={32}
            onPress={onPress}
            style="filled"
          >
            <View style={styles.buttonWords}>
              <Icon color={colors.fg} size={16} />
              <Text size={14} weight={500}>
                {label}
              </Text>
            </View>
          </SimpleButton>
        </View>
      ))}
      {isSharing ? <ContentShareModal {...getJobPostContentShareInfo(jobPost)} onClose={endSharing} /> : null}
    </View>
  );
}

interface FooterProps {
  readonly side: number;
  readonly onEdit: () => void;
  readonly onClose: () => void;
}

function Footer({ side, onEdit, onClose }: FooterProps) {
  const { colors, isMobile } = useTheme();
  const { bottom } = useAppInsets();
  const paddingBottom = (bottom || 10) + (isMobile ? 0 : 20);
  return (
    <View style={{ paddingHorizontal: side, paddingBottom, backgroundColor: colors.bg }}>
      <Gradient colors={[colors.transparent, colors.bg]} style={styles.fade} />
      <EvenlySplitRow spacer={10}>
        <SimpleButton
          bg={colors.invertedBg}
          color={colors.invertedFg}
          onPress={onEdit}
          style="filled"
          textWeight={600}
        >
          {t('editPost')}
        </SimpleButton>
        <SimpleButton onPress={onClose} style="outline">
          {t('closeTips')}
        </SimpleButton>
      </EvenlySplitRow>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingTop: 20, paddingBottom: 30 },
  badge: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 10, marginBottom: 40 },
  tips: { width: '100%', gap: 30 },
  buttons: { flexDirection: 'row', gap: 10, paddingTop: 5 },
  button: { width: 130 },
  buttonWords: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fade: { position: 'absolute', top: -40, right: 0, left: 0, height: 41, pointerEvents: 'none' },
});
