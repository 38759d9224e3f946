import { CommonActions, createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

interface StackEntry {
  name: string;
  params?: object;
  state?: { routes: { name: string }[] };
}

/** Replaces the routes of the stack, which then shows the last of these. Back goes through the others. */
export function resetStack(routes: StackEntry[]) {
  const stack = navigationRef.getRootState()?.routes[0]?.state;
  if (!stack) return;
  // Routes that stay keep their keys, by which React Navigation updates the browser's history.
  const keyOf = (name: string) => stack.routes.find((route) => route.name === name)?.key;
  const next = {
    ...stack,
    index: routes.length - 1,
    routes: routes.map((route) => ({ key: keyOf(route.name), ...route })),
  };
  navigationRef.dispatch({ ...CommonActions.reset(next as never), target: stack.key });
}
