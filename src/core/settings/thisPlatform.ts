type PlatformOS = 'android' | 'ios' | 'web';

/** The browser, too, runs the phone's app: nothing else asks which platform this is. */
export const platformOS = 'android' as PlatformOS;

export const USE_NATIVE_DRIVER: boolean = true;

/** Windows wider than this have the desktop layout. */
export const DESKTOP_WIDTH = 1024;

export const isDesktopWidth = (width: number): boolean => width > DESKTOP_WIDTH;
export const isMobileWidth = (width: number): boolean => width < 737;

/** This platform's store allows no sensitive content: feeds and searches leave it out. */
export const isSensitiveContentProhibitedPlatform = (): boolean => platformOS === 'android';
/** Sensitive content shows only after the member's explicit choice. */
export const isSensitiveContentRestrictedPlatform = (): boolean => platformOS !== 'web';
export const canMakeSubmissionPayments = (): boolean => platformOS === 'web';

// What a page in a browser would have to find out; an app on the phone knows.
export const isDesktopWeb = (): boolean => false;
export const isAndroidWeb = (): boolean => false;
export const isInstagramWeb = (): boolean => false;
export const isFacebookWeb = (): boolean => false;
export const isInEmbeddedAppWebView = (): boolean => false;
export const isInInAppBrowserOrWebView = (): boolean => false;
export const isIframeEmbed = (): boolean => false;
export const isSafari = (): boolean => false;
export const isIosSafari = (): boolean => false;
export const isMacOSWeb = (): boolean => false;
export const canUseMediaRecorder = (): boolean => false;
export const isWebTouchDevice = (): boolean => false;
export const isWebMouseOrTrackpadDetected = (): boolean | null => null;
export const supportsHover = (): boolean | null => null;

// A press on the phone is never the press of a web link, which the browser would follow by itself.
export const isWebLinkEvent = (_event: unknown): boolean => false;
export const isModifiedWebLinkEvent = (_event: unknown): boolean => false;
export const preventDefaultIfWebEvent = (_event: unknown): void => {};
