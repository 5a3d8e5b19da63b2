import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ButtonIcon } from '@/ui/controls/ButtonIcon';
import { getTextColorStyle } from '@/ui/controls/SimpleButton';
import { CheckThickGradientIcon } from '@/ui/icons/CheckThickGradientIcon';
import { UploadIcon } from '@/ui/icons/UploadIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AddPrivateWorks } from '../pick/AddPrivateWorks';
import { useEditableWorkSetContext } from '../set/EditableWorkSetContext';
import { getSyncedWorks } from '../set/workItems';
import type { WorkSource } from '../set/workSet';
import { AddFilesButton } from './AddFilesButton';
import { useAddPortfolioWorkContext } from './AddPortfolioWorkContext';

interface AddPortfolioWorkButtonsProps {
  /** Offers photos that the profile has kept to itself so far. */
  readonly allowPrivate: boolean;
}

/** Where photos come from, with some advice for the first ones. */
export function AddPortfolioWorkButtons({ allowPrivate }: AddPortfolioWorkButtonsProps) {
  const { theme, invertedColors } = useTheme();
  const { workItems, addWorks } = useEditableWorkSetContext();
  const { forProfileSession, postState } = useAddPortfolioWorkContext();
  const { account, profile } = forProfileSession;
  const [busySource, setBusySource] = useState<'files' | 'works' | null>(null);
  const isBusy = busySource !== null || postState.loading;
  const isEmpty = workItems.length === 0;
  const color = isEmpty ? getTextColorStyle(theme, 'primary', isBusy).color : invertedColors.fg;
  const hasPrivateWorks = allowPrivate && (account.privateWorkCount ?? 0) > 0;

  const add = async (source: 'files' | 'works', works: readonly WorkSource[]) => {
    setBusySource(source);
    await addWorks(works);
    setBusySource(null);
  };

  return (
    <View style={styles.column}>
      {isEmpty ? (
        <View style={styles.tips}>
          <TipItem title={t('chooseYourBestWork')} />
          <TipItem title={t('tagYourTeam')} />
          <TipItem title={t('hiResRecommended')} />
        </View>
      ) : null}
      <AddFilesButton
        bg={isEmpty ? undefined : invertedColors.bg}
        color={color}
        disabled={isBusy}
        extraContent={
          <ButtonIcon>
            <UploadIcon color={color} size={18} />
          </ButtonIcon>
        }
        loading={busySource === 'files'}
        onSelect={(photos) => add('files', photos)}
        style={isEmpty ? 'primary' : 'filled'}
        textWeight={600}
      >
        {t(isEmpty ? 'selectPhotos' : 'selectMorePhotos')}
      </AddFilesButton>
      {hasPrivateWorks ? (
        <AddPrivateWorks
          disabled={isBusy}
          excludeWorkSlugs={getSyncedWorks(workItems).map(({ slug }) => slug)}
          loading={busySource === 'works'}
          onSelect={(works) =>
            add(
              'works',
              works.map((work) => ({ type: 'portfolio', work })),
            )
          }
          profile={profile}
        />
      ) : null}
    </View>
  );
}

/** A short piece of advice. */
export function TipItem({ title }: { readonly title: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.tip}>
      <CheckThickGradientIcon size={16} />
      <Text color={colors.fg} size={16} weight={500}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 400, alignSelf: 'center', gap: 15, paddingHorizontal: 15 },
  tips: { alignSelf: 'center', gap: 12, paddingVertical: 30 },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
