import { type ComponentProps, type ComponentType, createElement, useSyncExternalStore } from 'react';

import type { JobBoardReviewTab } from '@/admin/jobs/JobBoardReviewTab';
import type { AdminQuickMenuModal } from '@/admin/moderation/AdminQuickMenuModal';
import type { AdminSidebarWorkContent } from '@/admin/moderation/work/AdminSidebarWorkContent';
import type { WorkAdminInfoForm } from '@/admin/moderation/work/WorkAdminInfoForm';
import type { WorkModeratorButton } from '@/admin/moderation/WorkModeratorButton';
import type { ProfileAdminSidebar } from '@/admin/profiles/ProfileAdminSidebar';
import { createListeners } from '@/core/createListeners';
import type { ConversationDetail } from '@/features/messaging/conversation/ConversationDetail';

/** What pages show of features above theirs. The app hands it in, so that no page has to know where it lives. */
interface Pieces {
  readonly AdminQuickMenuModal: typeof AdminQuickMenuModal;
  readonly AdminSidebarWorkContent: typeof AdminSidebarWorkContent;
  readonly ConversationDetail: typeof ConversationDetail;
  readonly JobBoardReviewTab: typeof JobBoardReviewTab;
  readonly ProfileAdminSidebar: typeof ProfileAdminSidebar;
  readonly WorkAdminInfoForm: typeof WorkAdminInfoForm;
  readonly WorkModeratorButton: typeof WorkModeratorButton;
}

/** Behind arrows, as with screens: a piece's code runs when it is first shown. */
type PieceLoaders = { readonly [Name in keyof Pieces]: () => Pieces[Name] };

let loaders: PieceLoaders | null = null;
const views = createListeners();

export function handInPieces(given: PieceLoaders): void {
  loaders = given;
  views.tell();
}

type PieceProps<Name extends keyof Pieces> = ComponentProps<Pieces[Name]> & { readonly view: Name };

/** Shows a view of a higher feature. A browser may still be reading its code: then nothing, for a moment. */
export function Piece<Name extends keyof Pieces>({ view, ...props }: PieceProps<Name>) {
  const given = useSyncExternalStore(views.subscribe, () => loaders);
  return given ? createElement(given[view]() as ComponentType<object>, props) : null;
}
