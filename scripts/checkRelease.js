const demo = require('../retailers/demo/tags.json');

/** Stops a phone's release build that would reach a store with the demo's back end or under the demo's name. */
exports.checkRelease = (retailer, tags, platform) => {
  if (retailer === 'demo') return;
  const ids = ['ACCOUNT_ID', `APP_BUNDLE_ID_${platform.toUpperCase()}`];
  const faults = [
    ...(tags.API_URL?.startsWith('https://') ? [] : ['API_URL must begin with https://']),
    ...(tags.POSTAL_CODE_URL?.startsWith('http:') ? ['POSTAL_CODE_URL must be empty or begin with https://'] : []),
    ...ids.filter((name) => !tags[name]).map((name) => `${name} is missing`),
    ...[...ids, 'LINK_SHARE_URL'].filter((name) => tags[name] === demo[name]).map((name) => `${name} is the demo's`),
  ];
  if (faults.length) throw new Error(`No release with retailers/${retailer}/tags.json: ${faults.join('; ')}.`);
};
