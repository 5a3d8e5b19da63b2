import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useAccountSave } from '@/core/session/accountChanges';
import { t } from '@/core/texts/translations';
import { SubmittedLevel } from '@/core/vocabulary/enums';
import { isLimitedMember } from '@/domain/profile/permissions';
import type { Profile, ProfileDetail, ProfileModelDigital } from '@/domain/profile/profile';
import { submitProfileForReview } from '@/domain/profile/profileEditApi';
import { EditableSettingFormModal } from '@/ui/controls/EditableSettingFormModal';
import {
  INTRO_VIDEO_ARTICLE_ID,
  MODELING_DIGITALS_ARTICLE_ID,
  MODELING_WALK_VIDEO_ARTICLE_ID,
} from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { useTheme } from '@/ui/theme/themes';

import { ModelDigitalsEditor } from './digitals/ModelDigitalsEditor';
import { ModelIntroVideoSteps } from './digitals/ModelIntroVideoSteps';

interface ModelDigitalsEditorModalProps {
  readonly profile: Profile;
  readonly detail: ProfileDetail;
  readonly mediaType: 'image' | 'video';
  /** All shots of the media type by default. */
  readonly shotTypes?: readonly ProfileModelDigital['shotType'][];
  readonly onClose: () => void;
}

/** A model's digitals, to add and to replace. Each change is kept at once. */
export function ModelDigitalsEditorModal(props: ModelDigitalsEditorModalProps) {
  const { profile, detail, mediaType, shotTypes, onClose } = props;
  const apiClient = useApiClient();
  const saveAccount = useAccountSave({ profile });
  const { colors } = useTheme();
  const shotType = shotTypes?.length === 1 ? shotTypes[0] : null;
  const { title, articleId } = getSubject(shotType);

  /** Staff look again at a member whom they have not approved yet. */
  function askForReview() {
    if (!isLimitedMember(profile)) return;
    const saved = { profile: { securityLevel: SubmittedLevel } };
    saveAccount(() => submitProfileForReview(apiClient, profile), saved).catch(() => undefined);
  }

  return (
    <EditableSettingFormModal
      fields={
        <View style={styles.content}>
          <HelpDocIcon articleId={articleId} color={colors.semiMuted} label={t('howToGuide')} size={16} />
          <ModelDigitalsEditor
            forProfile={profile}
            initialDigitals={detail.digitals}
            maxWidth={300}
            mediaType={mediaType}
            onFinished={askForReview}
            shotTypes={shotTypes}
            showTitle={!shotType}
          />
          {shotType === 'intro_video' ? <ModelIntroVideoSteps /> : null}
        </View>
      }
      onClose={onClose}
      onSave={() => undefined}
      title={title}
    />
  );
}

function getSubject(shotType: ProfileModelDigital['shotType'] | null | undefined) {
  if (shotType === 'intro_video')
    return { title: t('introVideo'), articleId: INTRO_VIDEO_ARTICLE_ID } as const;
  if (shotType === 'walk_video')
    return { title: t('walkVideo'), articleId: MODELING_WALK_VIDEO_ARTICLE_ID } as const;
  return { title: t('digitals'), articleId: MODELING_DIGITALS_ARTICLE_ID } as const;
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 30, paddingBottom: 60 } });
