import { JobBoardReviewTab } from '@/admin/jobs/JobBoardReviewTab';
import { AdminQuickMenuModal } from '@/admin/moderation/AdminQuickMenuModal';
import { AdminSidebarWorkContent } from '@/admin/moderation/work/AdminSidebarWorkContent';
import { WorkAdminInfoForm } from '@/admin/moderation/work/WorkAdminInfoForm';
import { WorkModeratorButton } from '@/admin/moderation/WorkModeratorButton';
import { ProfileAdminSidebar } from '@/admin/profiles/ProfileAdminSidebar';
import { handInPieces } from '@/core/Piece';
import { ConversationDetail } from '@/features/messaging/conversation/ConversationDetail';

handInPieces({
  AdminQuickMenuModal: () => AdminQuickMenuModal,
  AdminSidebarWorkContent: () => AdminSidebarWorkContent,
  ConversationDetail: () => ConversationDetail,
  JobBoardReviewTab: () => JobBoardReviewTab,
  ProfileAdminSidebar: () => ProfileAdminSidebar,
  WorkAdminInfoForm: () => WorkAdminInfoForm,
  WorkModeratorButton: () => WorkModeratorButton,
});
