export interface DeviceInfo {
  readonly osName: string | null;
  readonly osVersion: string | null;
  readonly manufacturer: string | null;
  readonly modelName: string | null;
  readonly modelId: string | null;
  readonly brand: string | null;
}

export interface DeviceLocale {
  /** "en-GB" */
  readonly languageTag: string;
  readonly languageCode: string | null;
  readonly regionCode: string | null;
}
