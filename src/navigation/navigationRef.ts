import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';

export const navigationRef = createNavigationContainerRef();

interface StackEntry {
  name: string;
  params?: object;
  state?: { routes: { name: string }[] };
}

/** The stack shows the last of these, and Back goes through the others. */
export function resetStack(routes: StackEntry[]) {
  const stack = navigationRef.getRootState()?.routes[0]?.state;
  if (!stack) return;
  // With the stack's own key: a new one would take the place of the browser's entry, and Back would leave the app.
  const next = { ...stack, index: routes.length - 1, routes };
  navigationRef.dispatch({ ...CommonActions.reset(next as never), target: stack.key });
}
