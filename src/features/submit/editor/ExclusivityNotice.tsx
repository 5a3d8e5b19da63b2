import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import { AlertBox } from '@/ui/theme/AlertBox';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ExclusivityNoticeProps {
  readonly category: Submission['category'];
  /** The publisher has decided so while the member was here. */
  readonly isNew: boolean;
}

/** Says that sending the photos keeps them from everybody else. */
export function ExclusivityNotice({ category, isNew }: ExclusivityNoticeProps) {
  const { colors } = useTheme();
  if (!category.exclusivityRequired) return null;
  const name = category.owner.fullName;
  return isNew ? (
    <AlertBox type="warning">{t('exclusivityHasChanged', { name })}</AlertBox>
  ) : (
    <Text color={colors.semiMuted} lineHeight={1.4} size={16}>
      {t('exclusiveOnceSent', { name })}
    </Text>
  );
}
