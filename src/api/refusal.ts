/** For answers that are one word: any other than that of success is the reason of a refusal. */
export const unlessSaid = (success: string, answer: string | null | undefined) =>
  answer === success ? undefined : (answer ?? '');

/** For answers that are the changed record: without one, nothing was changed. */
export const unlessEmpty = (answer: object | null | undefined) => (answer ? undefined : '');
