interface Words {
  message?: string | null;
  success?: string | null;
}

/** For answers that are words: any others than these are the reason of a refusal. */
export const unlessSaid =
  (...done: string[]) =>
  (answer: Words | null) => {
    const said = answer?.message ?? answer?.success ?? '';
    return done.includes(said) ? undefined : said;
  };

/** For answers that are the changed record, or whose words tell nothing: only without one, nothing was done. */
export const anyAnswer = (answer: unknown) => (answer ? undefined : '');

/** For answers that say nothing: whatever comes without an error was done. */
export const onlyErrors = () => undefined;
