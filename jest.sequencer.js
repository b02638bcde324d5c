const { default: Sequencer } = require('@jest/test-sequencer');

// These small files open every page of the app. Whoever begins with the largest files, as Jest does on a new computer,
// waits for them at the end.
const isLong = ({ path }) => path.includes('spoiltAnswers');

module.exports = class extends Sequencer {
  sort(tests) {
    const sorted = super.sort(tests);
    return [...sorted.filter(isLong), ...sorted.filter(test => !isLong(test))];
  }
};
