const { withMainActivity } = require('expo/config-plugins');
const replaceInTemplate = require('./replaceInTemplate');

/**
 * The link or message that opens the app is read from the activity's intent. An activity that Android recreates,
 * because it had killed the app in the background or the phone was off, gets its very first intent again: an offer's
 * link would reopen that offer hours later. What the shopper taps to return to the app arrives right after that, and
 * React Native would drop it while it starts.
 */
const isRecreated = 'savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0';
const onCreate = 'override fun onCreate(savedInstanceState: Bundle?) {';

module.exports = replaceInTemplate(withMainActivity, {
  'import android.os.Bundle': 'import android.content.Intent\nimport android.os.Bundle',
  [onCreate]: `override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  ${onCreate}
    if (${isRecreated}) intent.data = null`,
});
