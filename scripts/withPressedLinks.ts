import { AndroidConfig, CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const IMPORTS = [
  'android.content.Intent',
  'android.net.Uri',
  'expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener',
];

/** Stands before `super.onCreate`, where the notifications read the intent. */
const START = `\
    intent = findLaunch(savedInstanceState)
    // Called only while React Native isn't there yet, and tells nobody of the notification that is pressed.
    addOnNewIntentListener { ExpoNotificationLifecycleListener().onNewIntent(it) }`;

const METHODS = `\
  private fun findLaunch(savedInstanceState: Bundle?): Intent {
    if (savedInstanceState != null) {
      return Intent(Intent.ACTION_VIEW, savedInstanceState.getString("link")?.let(Uri::parse))
    }
    val isFromRecents = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    return if (isFromRecents) Intent(Intent.ACTION_MAIN) else withTime(intent)
  }

  private fun withTime(intent: Intent): Intent {
    val link = intent.data ?: return intent
    val time = "pressed=" + System.currentTimeMillis()
    return Intent(intent).setData(link.buildUpon().encodedFragment(time).build())
  }

  override fun onNewIntent(intent: Intent) {
    if (intent.data != null) setIntent(withTime(intent))
    super.onNewIntent(intent)
  }

  override fun onSaveInstanceState(outState: Bundle) {
    super.onSaveInstanceState(outState)
    outState.putString("link", intent.dataString)
  }
`;

/**
 * Android starts the app again and again with the link, or the notification, that started it first. And React Native drops
 * what is pressed while it isn't there yet. So the activity keeps the last link itself, and adds when it was pressed, which
 * `getLaunchLink` reads.
 */
const withPressedLinks: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    const add = (src: string, tag: string, newSrc: string, anchor: RegExp, offset: number) =>
      CodeGenerator.mergeContents({ src, tag, newSrc, anchor, offset, comment: '//' }).contents;

    const { contents } = activity.modResults;
    const imported = AndroidConfig.CodeMod.addImports(contents, IMPORTS, false);
    const started = add(imported, 'launch', START, /super\.onCreate\(null\)/, 0);
    activity.modResults.contents = add(started, 'pressed-links', METHODS, /^class MainActivity\b/, 1);
    return activity;
  });

export default withPressedLinks;
