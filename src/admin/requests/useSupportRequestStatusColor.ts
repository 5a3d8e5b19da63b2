import type { ProfileSupportRequestStatus } from '@/core/vocabulary/enums';
import { useTheme } from '@/ui/theme/themes';

export function useSupportRequestStatusColor(status?: ProfileSupportRequestStatus | null): string {
  const { colors } = useTheme();
  switch (status) {
    case 'processing_completed':
      return colors.successText;
    case 'review_required':
      return colors.warningBg;
    case 'processing_failed':
      return colors.failText;
    default:
      return colors.fg;
  }
}
