/** Runs something that the app can do without, such as a crash report: an error is only logged. */
export function ignoreErrors(action: () => void) {
  try {
    action();
  } catch (error) {
    console.log('Error ignored:', error);
  }
}
