import { StyleSheet } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useLoggedInSession, useSession } from '@/core/session/SessionProvider';
import type { ButtonStyle } from '@/ui/controls/SimpleButton';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { ContentCategoryWithFollowList } from './ContentCategoryWithFollowList';
import {
  type CategoryLists,
  type CategoryListsRequest,
  type TopCategoriesRequest,
  useContentCategoryFollowSuggestionsWithTrendCountLoggedOut,
  useContentCategorySuggestionsWithTrendCount,
} from './useContentCategorySuggestionsWithTrendCount';

interface ContentCategoryFollowPromptProps {
  readonly topCatsReq: TopCategoriesRequest;
  readonly topCatsRefresh: () => void;
  readonly columns?: boolean;
  readonly buttonStyle?: ButtonStyle;
  /** Who brought the member here; what they make is likely to please. */
  readonly referringProfileSlug?: string | null;
  readonly onSelect?: (slug: string) => void;
}

/** Every genre with a follow button, for members headed by the genres that suit them. */
export function ContentCategoryFollowPrompt(props: ContentCategoryFollowPromptProps) {
  return isLoggedIn(useSession()) ? <MemberPrompt {...props} /> : <VisitorPrompt {...props} />;
}

function MemberPrompt(props: ContentCategoryFollowPromptProps) {
  const { profile } = useLoggedInSession();
  const lists = useContentCategorySuggestionsWithTrendCount({
    topCatsReq: props.topCatsReq,
    forProfileSlug: profile.slug,
    referringProfileSlug: props.referringProfileSlug ?? null,
  });
  return <PromptContent {...props} lists={lists} />;
}

function VisitorPrompt(props: ContentCategoryFollowPromptProps) {
  const lists = useContentCategoryFollowSuggestionsWithTrendCountLoggedOut({ topCatsReq: props.topCatsReq });
  return <PromptContent {...props} lists={lists} />;
}

function PromptContent({
  lists,
  topCatsRefresh,
  columns,
  buttonStyle,
  onSelect,
}: ContentCategoryFollowPromptProps & { readonly lists: CategoryListsRequest }) {
  return (
    <LoadingContent onRetry={topCatsRefresh} req={lists} style={styles.content}>
      {(data: CategoryLists) => (
        <ContentCategoryWithFollowList
          {...data}
          buttonStyle={buttonStyle}
          columns={columns}
          onSelect={onSelect}
        />
      )}
    </LoadingContent>
  );
}

const styles = StyleSheet.create({ content: { minHeight: 600 } });
