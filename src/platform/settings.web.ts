import type { Settings } from './settings.types';

declare global {
  /** Written into the page by whoever serves it, so that one build runs against any address. */
  var pelgraSettings: Settings | undefined;
}

/** The bundler puts the app's configuration here; reading it through its library would make every start longer. */
const manifest = JSON.parse((process.env.APP_MANIFEST as string | undefined) ?? '{}') as {
  readonly extra?: Settings;
};

export const settings: Settings = { ...manifest.extra, ...globalThis.pelgraSettings };

export const localHost = `http://${window.location.hostname}`;
