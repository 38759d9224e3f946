import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { LoginWithGoogleMutation, LoginWithGoogleMutationVariables } from '@/api/types.generated';

export const LOGIN_WITH_GOOGLE_MUTATION: Operation<LoginWithGoogleMutation, LoginWithGoogleMutationVariables> = gql`
  mutation LoginWithGoogle($token: String!) {
    loginWithGoogle(token: $token) {
      accessToken
      refreshToken {
        expiresIn
        token
      }
      consumer {
        id
        name
        email
        documentNo
        birthDate
        gender
        personType
        phone
        landline
        stateRegistration
        isSuspicious
        isConfirmed
        lastAcceptedTerms {
          type
          version
        }
        addresses {
          id
          postalCode
          street
          neighborhood
          number
          complement
          type
          city {
            id
            name
            state {
              federativeUnit
            }
          }
          coordinates {
            lat
            lng
          }
          main
        }
      }
    }
  }
`;

export const useLoginWithGoogleMutation = mutationHook(LOGIN_WITH_GOOGLE_MUTATION, { secret: true });
