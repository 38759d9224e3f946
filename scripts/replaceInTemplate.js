/**
 * Returns a config plugin that replaces texts in a file of Expo's template. The prebuild fails if one is missing, unless
 * an earlier prebuild has replaced it.
 */
module.exports = (withFile, replacements) => (config) =>
  withFile(config, (project) => {
    const file = project.modResults;
    for (const [before, after] of Object.entries(replacements)) {
      if (file.contents.includes(after)) continue;
      if (!file.contents.includes(before)) {
        const text = JSON.stringify(before);
        throw new Error(
          `Expo's template has changed: ${file.path} lacks ${text}, which a plugin in scripts replaces. ` +
            // Expo would build the unfinished project as it is.
            'Once the plugin is mended, run `npx expo prebuild --clean`.',
        );
      }
      file.contents = file.contents.replace(before, after);
    }
    return project;
  });
