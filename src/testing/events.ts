import Constants from 'expo-constants';
import * as Mixpanel from 'mixpanel-react-native';

const { track } = Mixpanel as unknown as { track: jest.Mock };
const { tags } = Constants.expoConfig!.extra!;

// Whoever imports this file tests a build with product analytics.
beforeEach(() => {
  track.mockClear();
  tags.MIX_PANEL_KEY = 'project';
});
afterEach(() => void (tags.MIX_PANEL_KEY = ''));

/** The properties of each event of this name that product analytics got. */
export const tracked = (name: string) =>
  track.mock.calls.flatMap(([event, properties]) => (event === name ? [properties] : []));
