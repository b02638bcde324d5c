const { withMainActivity } = require('expo/config-plugins');

const CREATED = '    super.onCreate(null)\n  }\n';

const FRESH = `    // What opened the app before the system ended it was followed then: whoever comes back begins anew.
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(android.content.Intent(this, javaClass))
${CREATED}
  override fun onNewIntent(intent: android.content.Intent) {
    // The app's code may not have started yet: then it asks for this later.
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** Makes Android pass on only the latest link or message, and each of them once. */
module.exports = config =>
  withMainActivity(config, step => {
    const { contents } = step.modResults;
    if (!contents.includes(CREATED)) throw new Error('The main activity starts otherwise than expected.');
    if (!contents.includes('isFromHistory')) step.modResults.contents = contents.replace(CREATED, FRESH);
    return step;
  });
