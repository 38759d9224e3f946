/** For what only reports: no failure of such a service reaches the app. */
export function quietly(report: () => void) {
  try {
    report();
  } catch (problem) {
    console.log('Not reported:', problem);
  }
}
