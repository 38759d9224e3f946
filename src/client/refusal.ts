interface MessageResponse {
  message?: string | null;
  success?: string | null;
}

/** For responses that say in words whether it worked: any message but these is the reason for a refusal. */
export const refusedUnless =
  (...successMessages: string[]) =>
  (response: MessageResponse | null) => {
    const message = response?.message ?? response?.success ?? '';
    return successMessages.includes(message) ? undefined : message;
  };

/** For responses that return the changed record, or a message without a meaning: refused only if nothing comes back. */
export const refusedIfEmpty = (response: unknown) => (response ? undefined : '');

/** For responses that may be null: if there's no GraphQL error, the change was made. */
export const neverRefused = () => undefined;
