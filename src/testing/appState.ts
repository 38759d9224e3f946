import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

const listeners = new Set<(state: AppStateStatus) => void>();

/** For the top of a test file: the shopper may leave the app and come back. */
export function withAppState() {
  beforeEach(() => {
    listeners.clear();
    jest.mocked(AppState.addEventListener).mockImplementation((type, listener) => {
      if (type === 'change') listeners.add(listener);
      return { remove: () => listeners.delete(listener) } as unknown as ReturnType<typeof AppState.addEventListener>;
    });
  });
}

export const comeBack = () =>
  act(async () => {
    for (const state of ['background', 'active'] as const) listeners.forEach((tell) => tell(state));
  });
