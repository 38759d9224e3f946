/** For answers that are one word: any other than that of success is the reason of a refusal. */
export const unlessSaid = (success: string, answer: string | null | undefined) =>
  answer === success ? undefined : (answer ?? '');
