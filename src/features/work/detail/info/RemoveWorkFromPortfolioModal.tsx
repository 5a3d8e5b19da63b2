import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Credit, Work } from '@/domain/works/work';
import { ConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getPortfolioCredits } from './getPortfolioCredits';
import { RemovePortfolioWorkRepList } from './RemovePortfolioWorkRepList';
import { usePortfolioVisibility } from './usePortfolioVisibility';

interface RemoveWorkModalProps {
  readonly work: Work;
  readonly viewerSession: LoggedInSession;
  readonly onClose: () => void;
}

/** Hides a work from the portfolios that the member looks after, or puts it back. */
export function RemoveWorkFromPortfolioModal({ work, viewerSession, onClose }: RemoveWorkModalProps) {
  const sheetRef = useRef<ContentModalHandle>(null);
  const change = usePortfolioVisibility(work.slug);
  const credits = getPortfolioCredits(work, viewerSession);
  const [credit, ...others] = credits;
  if (!credit) return null;

  if (others.length === 0) {
    return (
      <VisibilityQuestion
        credit={credit}
        onClose={onClose}
        onConfirm={() => {
          void change({ ...credit, showInPortfolio: !credit.showInPortfolio });
          onClose();
        }}
        ownProfileId={viewerSession.profile.id}
      />
    );
  }
  return (
    <ContentModal
      accessibilityLabel={t('removeFromPortfolio')}
      footer={<SheetFooter onDone={() => sheetRef.current?.dismiss()} />}
      onClose={onClose}
      ref={sheetRef}
    >
      <View style={styles.content}>
        <Text accessibilityRole="header" center size={20} weight={600}>
          {t('removeFromPortfolio')}
        </Text>
        <Text center lineHeight={1.4} size={16}>
          {t('hideFromPortfolioAsRepDescription')}
        </Text>
        <RemovePortfolioWorkRepList credits={credits} onChange={(changed) => void change(changed)} />
      </View>
    </ContentModal>
  );
}

interface QuestionProps {
  readonly credit: Credit;
  readonly ownProfileId: number;
  readonly onConfirm: () => void;
  readonly onClose: () => void;
}

function VisibilityQuestion({ credit, ownProfileId, onConfirm, onClose }: QuestionProps) {
  const { colors } = useTheme();
  const { id, fullName } = credit.creditedProfile;
  const portfolioOwner = id === ownProfileId ? 'your' : `${fullName}'s`;
  const texts = credit.showInPortfolio
    ? {
        title: t('removeFromPortfolio'),
        message: t('removeFromPortfolioConfirm', { portfolioOwner }),
        confirmLabel: t('hide'),
        confirmColor: colors.destructiveFg,
      }
    : {
        title: t('unRemoveFromPortfolio'),
        message: t('unRemoveFromPortfolioConfirm', { portfolioOwner }),
        confirmLabel: t('reAdd'),
      };
  return <ConfirmDialog {...texts} onCancel={onClose} onConfirm={onConfirm} />;
}

const styles = StyleSheet.create({ content: { gap: 20, padding: 25 } });
