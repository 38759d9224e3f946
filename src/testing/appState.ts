import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

const { now } = Date;
const listeners = new Set<(state: AppStateStatus) => void>();

const setAppState = (state: AppStateStatus) => {
  AppState.currentState = state;
  listeners.forEach((listener) => listener(state));
};

/** Call it at the top of a test file in which the shopper leaves the app and comes back. */
export function withAppState() {
  beforeEach(() => {
    listeners.clear();
    jest.mocked(AppState.addEventListener).mockImplementation((type, listener) => {
      if (type === 'change') listeners.add(listener);
      return { remove: () => listeners.delete(listener) } as unknown as ReturnType<typeof AppState.addEventListener>;
    });
  });
  afterEach(() => void (Date.now = now));
}

export const leaveApp = () => setAppState('background');

/** Returns to the app after this many hours away. */
export const returnAfter = (hours: number) =>
  act(async () => {
    leaveApp();
    const offset = Date.now() - now() + hours * 60 * 60 * 1000;
    Date.now = () => now() + offset;
    setAppState('active');
  });

export const returnToApp = () => returnAfter(0);
