import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidStyles,
  withMainApplication,
} from 'expo/config-plugins';

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

/** Gives the app's look to what Android draws by itself: carets, dialogs, and the bar with the phone's buttons. */
const withSystemLook: ConfigPlugin<{ readonly accent: string }> = (config, { accent }) =>
  withNight(
    withAndroidStyles(config, (styles) => {
      const item = { add: true, parent: getAppThemeGroup(), name: 'colorAccent', value: accent };
      styles.modResults = assignStylesValue(styles.modResults, item);
      return styles;
    }),
  );

/**
 * The app says that it is dark only once its window stands. On a phone in light mode the window has a white bar below by
 * then, and keeps it.
 */
const withNight: ConfigPlugin = (config) =>
  withMainApplication(config, (application) => {
    const { contents } = CodeGenerator.mergeContents({
      tag: 'night',
      src: application.modResults.contents,
      newSrc: `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_YES)`,
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '//',
    });
    application.modResults.contents = contents;
    return application;
  });

export default withSystemLook;
