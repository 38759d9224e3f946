const Sequencer = require('@jest/test-sequencer').default;

/** Tests of the whole app come first, then those that render, then plain logic. */
const rankOf = ({ path }) => [/src[\\/]\w+\.test\.tsx$/, /\.tsx$/, /\.ts$/].findIndex((kind) => kind.test(path));

/** The longest first: without timings of earlier runs, Jest would end with them while all other workers are idle. */
module.exports = class extends Sequencer {
  sort(tests) {
    return super.sort(tests).sort((one, other) => rankOf(one) - rankOf(other));
  }
};
