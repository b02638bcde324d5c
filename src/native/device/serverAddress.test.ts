afterEach(() => jest.restoreAllMocks());

test.each([
  ['http://192.168.1.20:8081/index.bundle', undefined, 'http://192.168.1.20:4000'],
  ['http://10.0.2.2:8081/index.bundle', 'http://localhost:4001', 'http://10.0.2.2:4001'],
  ['http://10.0.2.2:8081/index.bundle', 'https://plan.example', 'https://plan.example'],
  ['file:///app/main.jsbundle', 'https://plan.example', 'https://plan.example'],
])('with code from %s and the setting %s, a phone asks %s', (scriptURL, EXPO_PUBLIC_SERVER, address) => {
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_SERVER });
  jest.isolateModules(() => {
    const { TurboModuleRegistry } = require('react-native');
    jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({ getConstants: () => ({ scriptURL }) });
    expect(require('./serverAddress').serverAddress).toBe(address);
  });
});
