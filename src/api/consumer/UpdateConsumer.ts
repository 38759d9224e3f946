import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { UpdateConsumerMutation, UpdateConsumerMutationVariables } from '@/api/types.generated';

export const UPDATE_CONSUMER_MUTATION: Operation<UpdateConsumerMutation, UpdateConsumerMutationVariables> = gql`
  mutation UpdateConsumer($data: UpdateConsumerInput!, $acceptedTerms: [AppTermInput!]) {
    updateConsumer(data: $data, acceptedTerms: $acceptedTerms) {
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
`;

export const useUpdateConsumerMutation = mutationHook(UPDATE_CONSUMER_MUTATION);
