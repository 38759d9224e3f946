const { withMainActivity } = require('expo/config-plugins');

/**
 * When Android has ended the sleeping app, it makes the activity anew with what it was first opened by. An offer's link
 * would open that offer again, hours later.
 */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    const activity = project.modResults;
    activity.contents = activity.contents.replace(
      'super.onCreate(null)',
      'if (savedInstanceState != null) intent.data = null\n    super.onCreate(null)',
    );
    return project;
  });
