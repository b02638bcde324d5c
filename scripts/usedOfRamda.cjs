// What the library that draws HTML takes from another one, of which it would load all 320 modules.
module.exports = { omit: require('ramda/src/omit'), pick: require('ramda/src/pick') };
