import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { ComboQuery, ComboQueryVariables } from '@/api/types.generated';

export const COMBO_QUERY: Operation<ComboQuery, ComboQueryVariables> = gql`
  query Combo($comboId: String!, $storeId: String!) {
    combo(comboId: $comboId, storeId: $storeId) {
      id
      name
      description
      aggregatePrice
      imageUrl
      comboItems {
        id
        comboItemId
        code
        price
        wholesale {
          price
          minimunQuantity
        }
        priceWithDiscount
        saleExpirationDate
        weighable
        saleExpiration
        limitSaleCart
        discount
        expirationDate
        expiration
        name
        slug
        unitOfMeasurement {
          name
          abbreviation
        }
        modelId
        storeId
        departmentId
        departmentSlug
        department
        brand
        description
        quantityDescription
        image
        nutritionFacts
        takeAwayOnly
        medicalPackageInsert
        medicalPrescription
        activeIngredient
        initialWeight
        incrementalWeight
        stock
        variants {
          id
          name
          percentage
          default
        }
        clubSale {
          minimunQuantity
          maximunQuantity
          discount
          price
          priceWithDiscount
          endDate
        }
        priorityQuantity
        priorityVariant {
          id
          name
          percentage
          default
        }
      }
    }
  }
`;

export const useComboQuery = queryHook(COMBO_QUERY);
