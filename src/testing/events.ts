import Constants from 'expo-constants';
import * as Mixpanel from 'mixpanel-react-native';

const { track } = Mixpanel as unknown as { track: jest.Mock };
const { tags } = Constants.expoConfig!.extra!;

// Importing this file turns product analytics on.
beforeEach(() => {
  track.mockClear();
  tags.MIX_PANEL_KEY = 'project';
});
afterEach(() => void (tags.MIX_PANEL_KEY = ''));

/** Returns the properties of each event of this name that product analytics received. */
export const tracked = (name: string) =>
  track.mock.calls.flatMap(([event, properties]) => (event === name ? [properties] : []));
