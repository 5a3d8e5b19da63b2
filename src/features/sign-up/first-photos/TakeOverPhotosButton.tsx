import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { WorkSelectItem } from '@/features/add-work/pick/WorkSelectItem';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { FormModal } from '@/ui/dialogs/FormModal';
import { AlertBox } from '@/ui/theme/AlertBox';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { copyPublicWorkToOrgProfile, type PublicWorksToAdd } from './publicWorkApi';

const COLUMNS = 3;

interface TakeOverPhotosButtonProps extends PublicWorksToAdd {
  readonly orgSlug: string;
  readonly creativeSlug: string;
  readonly onTakeOver: (count: number) => void;
}

/** Lets an organisation show the photos that its rep has on the service. */
export function TakeOverPhotosButton(props: TakeOverPhotosButtonProps) {
  const { count, works, orgSlug, creativeSlug, onTakeOver } = props;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [isOpen, , open, close] = useToggleState(false);
  const [submitState, submit, { reset }] = useSubmitRequest();

  const takeOver = async () => {
    const error = await submit(() => copyPublicWorkToOrgProfile(apiClient, { orgSlug, creativeSlug }));
    if (!error) onTakeOver(count);
    return error;
  };

  return (
    <>
      <SimpleButton onPress={open} style="primary" textWeight={600}>
        {t('addFromPersonalProfile')}
      </SimpleButton>
      {isOpen ? (
        <FormModal
          onClose={() => {
            reset();
            close();
          }}
          onSubmit={takeOver}
          submitLabel={t('addAll')}
          submitState={submitState}
          title={t('addPhotoCount', { count })}
        >
          <AlertBox type="info">{t('businessWillBeCredited')}</AlertBox>
          <View style={styles.grid}>
            {works.map((work) => (
              <WorkSelectItem columns={COLUMNS} key={work.id} work={work} />
            ))}
          </View>
          {count > works.length ? (
            <Text center color={colors.semiMuted} size={14}>
              {t('plusMore', { count: count - works.length })}
            </Text>
          ) : null}
        </FormModal>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 20 },
});
