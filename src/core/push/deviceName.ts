import { deviceInfo } from '@/platform/device';

/** "Google Pixel 9"; phones may keep a part of it to themselves. */
export const deviceName = [deviceInfo.brand, deviceInfo.modelName].filter(Boolean).join(' ');
