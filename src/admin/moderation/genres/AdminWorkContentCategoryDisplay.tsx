import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminWorkContentCategories } from './AdminWorkContentCategories';
import { useWorkContentCategoriesAdminFetcher } from './useWorkContentCategoriesAdminFetcher';

/** The genres of a work, each with what staff know of it. */
export function AdminWorkContentCategoryDisplay({ workSlug }: { readonly workSlug: string }) {
  const { colors } = useTheme();
  const { req } = useWorkContentCategoriesAdminFetcher({ slug: workSlug });
  return (
    <LoadingContent placeholder={<View style={{ minHeight: 15 }} />} req={req}>
      {(genres) =>
        genres.length > 0 ? (
          <AdminWorkContentCategories wccs={genres} />
        ) : (
          <Text color={colors.mutedText} size={12}>
            {t('none')}
          </Text>
        )
      }
    </LoadingContent>
  );
}
