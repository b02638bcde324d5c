const { default: Sequencer } = require('@jest/test-sequencer');

// These small files open every page of the app and take longest. On a new computer, Jest starts with the
// largest files instead, and would have to wait for these at the end.
const isLong = ({ path }) => path.includes('spoiltAnswers');

module.exports = class extends Sequencer {
  sort(tests) {
    const sorted = super.sort(tests);
    return [...sorted.filter(isLong), ...sorted.filter(test => !isLong(test))];
  }
};
