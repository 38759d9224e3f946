const { random } = Math;
afterEach(() => void (Math.random = random));

/**
 * Lets the client's own retries follow almost at once, until the end of the test: their delays are random parts of some
 * seconds. The numbers still differ, because Jest's source maps are sorted with them: a constant overflows the stack.
 */
export const shortenRetryDelays = () => void (Math.random = () => random() / 50);
