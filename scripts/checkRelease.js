const { existsSync, readFileSync } = require('node:fs');
const demo = require('../retailers/demo/tags.json');

const gradle = 'android/app/build.gradle';

/** The bundle id of the native project that is being built. Xcode has it in the environment, Gradle in a file. */
const projectId = {
  ios: () => process.env.PRODUCT_BUNDLE_IDENTIFIER,
  android: () => existsSync(gradle) && /applicationId ['"](.+)['"]/.exec(readFileSync(gradle, 'utf8'))?.[1],
};

/**
 * Stops a release build for phones that would reach an app store with the demo's back end or ids, or whose native
 * project was generated for another retailer.
 */
exports.checkRelease = (retailer, tags, platform) => {
  const idTag = `APP_BUNDLE_ID_${platform.toUpperCase()}`;
  const id = projectId[platform]();
  if (id && id !== tags[idTag]) {
    throw new Error(
      `The ${platform} project is ${id}, but that of RETAILER=${retailer} would be ${tags[idTag]}. ` +
        'Name the retailer in RETAILER, or regenerate the project: npx expo prebuild --clean.',
    );
  }

  if (retailer === 'demo') return;
  const ids = ['ACCOUNT_ID', idTag];
  const faults = [
    ...(tags.API_URL?.startsWith('https://') ? [] : ['API_URL must begin with https://']),
    ...(tags.POSTAL_CODE_URL?.startsWith('http:') ? ['POSTAL_CODE_URL must be empty or begin with https://'] : []),
    ...ids.filter((name) => !tags[name]).map((name) => `${name} is missing`),
    ...[...ids, 'LINK_SHARE_URL'].filter((name) => tags[name] === demo[name]).map((name) => `${name} is the demo's`),
  ];
  if (faults.length)
    throw new Error(`retailers/${retailer}/tags.json isn't ready for a release: ${faults.join('; ')}.`);
};
