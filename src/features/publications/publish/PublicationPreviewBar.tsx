import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getPublisherDashboardRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { IconButton } from '@/ui/controls/IconButton';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { showSupportAlert } from '@/ui/help/showSupportAlert';
import { LockIcon } from '@/ui/icons/LockIcon';
import { TrashOutlineIcon } from '@/ui/icons/TrashOutlineIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { Publication } from '../publication';
import { discardDraft } from '../publicationApi';

const PREVIEW_BAR_HEIGHT = 50;

interface PublicationPreviewBarProps {
  readonly publication: Publication;
  readonly onStartPublish: () => void;
}

/** Tells the editors of a draft that nobody else sees it. */
export function PublicationPreviewBar({ publication, onStartPublish }: PublicationPreviewBarProps) {
  const apiClient = useApiClient();
  const router = useRouter();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const { colors, isDesktop } = useTheme();
  const { slug, owner } = publication;

  const discard = async () => {
    let isGone: boolean;
    try {
      isGone = await discardDraft(apiClient, publication);
    } catch (error) {
      reportError(error);
      void showSupportAlert({
        router,
        message: t('errorDeletingIssue'),
        subject: `Problem deleting publication ${slug}`,
      });
      return;
    }
    showActionFeedback({ type: 'info', message: t(isGone ? 'issueDeleted' : 'issueIsOut') });
    if (isGone) router.replace(getPublisherDashboardRoute({ slug: owner.slug }));
  };
  const ask = () =>
    void showConfirmDialog({
      confirmLabel: t('discard'),
      confirmColor: colors.destructiveFg,
      onConfirm: discard,
    });

  return (
    <View
      style={[
        styles.bar,
        { top: insets.top + topNavHeight + subnavHeight, backgroundColor: colors.infoAlertBg },
        isDesktop && styles.centered,
      ]}
    >
      <LockIcon color={colors.fg} size={16} />
      <Text size={isDesktop ? 20 : 16} style={!isDesktop && styles.label} weight={600}>
        {t('preview')}
      </Text>
      <IconButton box={44} icon={TrashOutlineIcon} label={t('discard')} onPress={ask} size={20} />
      <View style={{ width: isDesktop ? 170 : 130 }}>
        <SimpleButton
          bg={colors.invertedBg}
          color={colors.invertedFg}
          height={36}
          onPress={onStartPublish}
          style="filled"
          textSize={14}
          textWeight={600}
        >
          {t('publish')}
        </SimpleButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    left: 0,
    zIndex: 1,
    height: PREVIEW_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 20,
    paddingRight: 15,
  },
  centered: { justifyContent: 'center' },
  label: { flex: 1 },
});
