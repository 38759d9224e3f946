interface MessageResponse {
  message?: string | null;
  success?: string | null;
}

/** For responses that say in words whether it worked: any message but these is the reason of a refusal. */
export const refusedUnless =
  (...done: string[]) =>
  (response: MessageResponse | null) => {
    const message = response?.message ?? response?.success ?? '';
    return done.includes(message) ? undefined : message;
  };

/** For responses that return the changed record, or words without a meaning: refused only if nothing comes back. */
export const refusedIfEmpty = (response: unknown) => (response ? undefined : '');

/** For responses without content: if there's no GraphQL error, the change was made. */
export const neverRefused = () => undefined;
