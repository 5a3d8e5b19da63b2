import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { doesCategoryAcceptSubmissions, getCategoryContentShareInfo } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { IconButton } from '@/ui/controls/IconButton';
import { BookmarkFilledIcon } from '@/ui/icons/BookmarkFilledIcon';
import { BookmarkOutlineIcon } from '@/ui/icons/BookmarkOutlineIcon';
import { EmbedIcon } from '@/ui/icons/EmbedIcon';
import { ShareOutlineIcon } from '@/ui/icons/ShareOutlineIcon';
import { Nav } from '@/ui/navigation/Nav';
import { LightTheme } from '@/ui/theme/themes';

import { shouldShowCallForWorkEditSection } from './CallForWorkDetailEditSection';
import { CallForWorkEmbedModal } from './embed/CallForWorkEmbedModal';
import { useToggleSaveCategory } from './useToggleSaveCategory';

interface CallForWorkHeaderProps {
  /** Null while they are loading. */
  readonly org: Profile | null;
  readonly call: SubmissionCategory | null;
  readonly detailedCall: SubmissionCategory | null;
  readonly onRefreshCall: () => Promise<void>;
  readonly bg: string | null;
}

/** The way back, and what else one can do with a call. */
export function CallForWorkHeader(props: CallForWorkHeaderProps) {
  const { org, call, bg } = props;
  const tools =
    org && call && doesCategoryAcceptSubmissions(call, org) ? (
      <CallTools {...props} call={call} org={org} />
    ) : null;
  return <Nav bg={bg} rightContent={tools} touchThrough={!bg} />;
}

interface CallToolsProps extends CallForWorkHeaderProps {
  readonly org: Profile;
  readonly call: SubmissionCategory;
}

function CallTools({ org, call, detailedCall, onRefreshCall }: CallToolsProps) {
  const session = useSession();
  const [sheet, setSheet] = useState<'share' | 'embed' | null>(null);
  const [isSaved, toggleSaved] = useSavedCall({ call, detailedCall, onRefreshCall });
  const mayEmbed = shouldShowCallForWorkEditSection(session, org);
  const close = () => setSheet(null);

  return (
    <View style={styles.tools}>
      <IconButton
        aria-pressed={isSaved}
        box={44}
        icon={isSaved ? BookmarkFilledIcon : BookmarkOutlineIcon}
        label={t(isSaved ? 'saved' : 'save')}
        onPress={toggleSaved}
        size={22}
      />
      <IconButton
        box={44}
        icon={ShareOutlineIcon}
        label={t('share')}
        onPress={() => setSheet('share')}
        size={22}
      />
      {mayEmbed ? (
        <IconButton
          box={44}
          icon={EmbedIcon}
          label={t('embed')}
          onPress={() => setSheet('embed')}
          size={22}
        />
      ) : null}
      {sheet === 'share' ? (
        <ContentShareModal {...getCategoryContentShareInfo(call)} onClose={close} />
      ) : null}
      {sheet === 'embed' && mayEmbed ? (
        <LightTheme>
          <CallForWorkEmbedModal category={call} onClose={close} org={org} />
        </LightTheme>
      ) : null}
    </View>
  );
}

interface SavedCall {
  readonly call: SubmissionCategory;
  readonly detailedCall: SubmissionCategory | null;
  readonly onRefreshCall: () => Promise<void>;
}

/** Whether the member saved the call, as they last wished, and what changes it. */
function useSavedCall({ call, detailedCall, onRefreshCall }: SavedCall): [boolean, () => void] {
  const toggleSaveCategory = useToggleSaveCategory({ abortIfMissingFromState: false });
  const [wish, setWish] = useState<boolean | null>(null);
  const isSaved = wish ?? call.saved;

  const toggle = async () => {
    if (!detailedCall) return;
    const next = !isSaved;
    setWish(next);
    const isDone = await toggleSaveCategory({ ...detailedCall, saved: isSaved });
    if (isDone) await onRefreshCall();
    setWish((latest) => (latest === next ? null : latest));
  };
  return [isSaved, () => void toggle()];
}

const styles = StyleSheet.create({
  tools: { height: '100%', flexDirection: 'row', alignItems: 'center', paddingRight: 6 },
});
