import { GraphQLError } from 'graphql';

/** An error in the app's format: `code` is for the client's links, the exception's name or code for the screens. */
export class ApiError extends GraphQLError {
  constructor(message: string, { name, code }: { name?: string; code?: string } = {}) {
    super(message, {
      extensions: { code: code ?? 'INTERNAL_SERVER_ERROR', exception: { name: name ?? 'Error', code: code ?? null } },
    });
  }
}

/** Creates the error on which the app renews its access token. */
export const createExpiredTokenError = () => new ApiError('Sua sessão expirou.', { code: 'invalid_token' });

export const createMissingTokenError = () =>
  new ApiError('Entre na sua conta para continuar.', { code: 'UNAUTHENTICATED' });
