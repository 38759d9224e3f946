import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { LoginMutation, LoginMutationVariables } from '@/api/types.generated';

export const LOGIN_MUTATION: Operation<LoginMutation, LoginMutationVariables> = gql`
  mutation Login($username: String!, $password: String!, $push: Push) {
    login(username: $username, password: $password, push: $push) {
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

export const useLoginMutation = mutationHook(LOGIN_MUTATION, { secret: true });
