/*
 * Reads which channels, SMS and email, password recovery offers.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { PasswordRecoveryChannelsQuery, PasswordRecoveryChannelsQueryVariables } from '@/api/types.generated';

export const PASSWORD_RECOVERY_CHANNELS_QUERY: Operation<
  PasswordRecoveryChannelsQuery,
  PasswordRecoveryChannelsQueryVariables
> = gql`
  query PasswordRecoveryChannels {
    passwordRecoveryChannels {
      sms
      email
    }
  }
`;

/**
 * Takes no variables, so the answer isn't tied to a username passed by the caller.
 */
export const usePasswordRecoveryChannelsQuery = queryHook(PASSWORD_RECOVERY_CHANNELS_QUERY);
/**
 * Shares the document with the plain hook, so both results have the same shape.
 */
export const usePasswordRecoveryChannelsLazyQuery = lazyQueryHook(PASSWORD_RECOVERY_CHANNELS_QUERY);
