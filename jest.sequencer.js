const Sequencer = require('@jest/test-sequencer').default;

/** Tests of the whole app come first, then those that render, then plain logic. */
const rankOf = ({ path }) => [/src[\\/]\w+\.test\.tsx$/, /\.tsx$/, /\.ts$/].findIndex((kind) => kind.test(path));

/**
 * Runs the longest tests first: without timings of earlier runs, Jest would leave them for last, while all other
 * workers are idle.
 */
module.exports = class extends Sequencer {
  sort(tests) {
    return super.sort(tests).sort((one, other) => rankOf(one) - rankOf(other));
  }
};
