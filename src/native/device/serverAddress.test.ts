test.each([
  ['an iPhone in the same network', 'http://192.168.1.20:8081/index.bundle?platform=ios', '192.168.1.20'],
  ['an emulator', 'http://10.0.2.2:8081/index.bundle?platform=android', '10.0.2.2'],
  ['an Android on a cable', 'http://localhost:8081/index.bundle?platform=android', 'localhost'],
])('%s finds the sandbox on the computer that serves the code', (_phone, scriptURL, computer) => {
  jest.isolateModules(() => {
    const { TurboModuleRegistry } = require('react-native');
    jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({ getConstants: () => ({ scriptURL }) });
    expect(require('./serverAddress').serverAddress).toBe(`http://${computer}:4000`);
  });
});
