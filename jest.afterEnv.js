const { configure } = require('@testing-library/react-native');

// A lazily loaded screen compiles when it first opens.
configure({ asyncUtilTimeout: 20_000 });
