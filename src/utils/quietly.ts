/** Calls a reporting service and only logs its errors, which mustn't affect the app. */
export function quietly(report: () => void) {
  try {
    report();
  } catch (error) {
    console.log('Reporting failed:', error);
  }
}
