import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { CreateUserMutation, CreateUserMutationVariables } from '@/api/types.generated';

export const CREATE_USER_MUTATION: Operation<CreateUserMutation, CreateUserMutationVariables> = gql`
  mutation CreateUser($data: CreateConsumerInput!, $acceptedTerms: [AppTermInput!]) {
    createConsumer(data: $data, acceptedTerms: $acceptedTerms) {
      accessToken
      refreshToken {
        token
      }
      consumer {
        addresses {
          city {
            id
            name
            state {
              federativeUnit
              name
            }
          }
          complement
          coordinates {
            lat
            lng
          }
          id
          main
          neighborhood
          number
          postalCode
          street
          type
        }
        birthDate
        documentNo
        email
        gender
        id
        landline
        lastAcceptedTerms {
          type
          version
        }
        name
        personType
        phone
        stateRegistration
        isSuspicious
        isConfirmed
      }
    }
  }
`;

export const useCreateUserMutation = mutationHook(CREATE_USER_MUTATION, { secret: true });
