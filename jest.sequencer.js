const Sequencer = require('@jest/test-sequencer').default;

/** The tests that go through the whole app, then those that draw, then plain rules. */
const turnOf = ({ path }) => [/src[\\/]\w+\.test\.tsx$/, /\.tsx$/, /\.ts$/].findIndex((kind) => kind.test(path));

/** The longest first: on a new machine Jest knows no times, and would end on them with all other workers idle. */
module.exports = class extends Sequencer {
  sort(tests) {
    return super.sort(tests).sort((one, other) => turnOf(one) - turnOf(other));
  }
};
