// All that the library for drawing HTML uses of ramda. Without this, it would load all 320 modules.
module.exports = { omit: require('ramda/src/omit'), pick: require('ramda/src/pick') };
