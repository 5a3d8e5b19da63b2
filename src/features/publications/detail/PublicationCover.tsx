import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { XThickIcon } from '@/ui/icons/XThickIcon';
import { FastImage } from '@/ui/media/FastImage';
import { FileSelectTrigger } from '@/ui/media/FileSelectTrigger';
import { getAttachmentImageUrl } from '@/ui/media/imageUrls';
import type { PickedFile } from '@/ui/media/pickedFile';
import { useTheme } from '@/ui/theme/themes';

import type { Publication } from '../publication';
import { removeCover, uploadCover } from '../publicationApi';
import { sendAndRefresh } from './sendAndRefresh';

interface PublicationCoverProps {
  readonly publication: Publication;
  readonly canEdit: boolean;
  readonly onRefresh: () => unknown;
}

export function PublicationCover({ publication, canEdit, onRefresh }: PublicationCoverProps) {
  const { id: publicationId, cover, title } = publication;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [isUploading, setIsUploading] = useState(false);

  const upload = async ([file]: PickedFile[]) => {
    if (!file) return;
    setIsUploading(true);
    await sendAndRefresh(() => uploadCover(apiClient, { file, publicationId }), onRefresh);
    setIsUploading(false);
  };
  const remove = async () => {
    const question = { confirmLabel: t('removeIssueCover'), confirmColor: colors.destructiveFg };
    if (!(await showConfirmDialog(question))) return;
    await sendAndRefresh(() => removeCover(apiClient, { publicationId }), onRefresh);
  };

  return (
    <View style={[styles.box, { backgroundColor: colors.panel1 }]}>
      {cover ? (
        <View accessibilityLabel={title} accessibilityRole="image" style={StyleSheet.absoluteFill}>
          <FastImage
            height="100%"
            resizeMode="cover"
            sourceUrl={getAttachmentImageUrl(cover.uuid, 600, 800, cover.extension)}
            width="100%"
          />
        </View>
      ) : canEdit ? (
        <FileSelectTrigger
          accept="image/*"
          allowFilePicker
          onSelect={(files) => void upload(files)}
          subject="cover"
        >
          {(open, busy) => (
            <SimpleButton
              customStyle={styles.upload}
              disabled={busy || isUploading}
              height={32}
              loading={isUploading}
              onPress={open}
              style="outline"
              textSize={13}
            >
              {t('uploadCover')}
            </SimpleButton>
          )}
        </FileSelectTrigger>
      ) : null}
      {cover && canEdit ? (
        <IconButton
          bg={colors.bg}
          box={28}
          corner={5}
          icon={XThickIcon}
          label={t('removeIssueCover')}
          onPress={() => void remove()}
          size={12}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    aspectRatio: 10 / 13,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  upload: { width: 150 },
});
