const { withMainActivity } = require('expo/config-plugins');

/**
 * The link or message that opens the app is read from the activity's intent. An activity that Android recreates,
 * because it had killed the app in the background or the phone was off, gets its very first intent again: an offer's
 * link would reopen that offer hours later. What the shopper taps to return to the app arrives right after that, and
 * React Native would drop it while it starts.
 */
const isRecreated = 'savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0';
const changes = {
  'import android.os.Bundle': 'import android.content.Intent\nimport android.os.Bundle',
  'super.onCreate(null)\n  }': `if (${isRecreated}) intent.data = null
    super.onCreate(null)
  }

  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`,
};

module.exports = (config) =>
  withMainActivity(config, (project) => {
    const activity = project.modResults;
    for (const [before, after] of Object.entries(changes)) activity.contents = activity.contents.replace(before, after);
    return project;
  });
