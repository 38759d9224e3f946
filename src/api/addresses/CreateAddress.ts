import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { CreateAddressMutation, CreateAddressMutationVariables } from '@/api/types.generated';

export const CREATE_ADDRESS: Operation<CreateAddressMutation, CreateAddressMutationVariables> = gql`
  mutation CreateAddress($data: ConsumerAddressInput!) {
    createConsumerAddress(data: $data) {
      id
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
            name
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
`;

export const useAddressMutation = mutationHook(CREATE_ADDRESS);
