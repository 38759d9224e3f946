// Saves a login once per system and inspects the options passed on. The modules load afresh each
// time, because `Platform.OS` is read only while they load.
test.each(['ios', 'android'])('on %s, only the owner’s fingerprint or face unlocks a saved login', async (system) => {
  await jest.isolateModulesAsync(async () => {
    jest.requireActual('react-native').Platform.OS = system;
    const { biometrics } = jest.requireActual<typeof import('.')>('.');
    await biometrics.save({ username: 'ana@example.com', password: 'sandbox123' }, '');
    const { setItemAsync } = jest.requireMock('expo-secure-store');
    expect(setItemAsync.mock.lastCall[2]).toMatchObject({ requireAuthentication: true });
  });
});
