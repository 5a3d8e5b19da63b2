export const mediaTexts = {
  takePhoto: 'Take Photo',
  recordVideo: 'Record Video',
  chooseFromPhotoLibrary: 'Choose from Photo Library',
  chooseFromFiles: 'Choose from Files',
  cameraPermissionRequired: 'Camera Permission Required',
  cameraPermissionRequiredMessage:
    'To take photos, you will need to grant the Pelgra app camera access in your settings',
  problemSelectingImage: 'There was a problem selecting that file. Please try another one.',

  download: 'Download',
  downloading: 'Downloading...',
  downloadFailed: 'Download failed',
  downloadFailedMessage: 'The file could not be downloaded. (Status {{statusCode}})',

  markAsSensitiveContent: 'Mark as Sensitive Content',
  markAsNotSensitiveQ: 'Mark as Not Sensitive?',
  sensitiveContentUpdated: 'Sensitive content updated',
  unableToUpdateSensitiveContent: 'Unable to update sensitive content',
} as const;
