type Route = { name: string; params?: object } | undefined;

/** The screen's name; none while the tabs aren't there yet. */
export function shownScreen(route: Route): string | undefined {
  if (route?.name !== 'tab_menu') return route?.name;
  return (route.params as { screen?: string } | undefined)?.screen;
}
