/*
 * Fields that several documents select. They are plain text, not GraphQL fragments, because the back end expects
 * documents that have these fields written out.
 */

export const ADDRESS_FIELDS = `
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
`;

/** What a press on a banner, a carousel or a message opens. */
export const ACTION_FIELDS = `
  __typename
  ... on ActionViewDepartment {
    departmentId
    slug
    brandIds
    search
    sortBy
    minimumPrice
    maximumPrice
  }
  ... on ActionExternalLink {
    to
  }
  ... on ActionInternalPage {
    to
  }
  ... on ActionViewProduct {
    productId
    slug
  }
  ... on ActionViewCombo {
    comboId
    slug
  }
  ... on ActionSearch {
    brandIds
    search
    sortBy
    minimumPrice
    maximumPrice
  }
  ... on ActionViewSales {
    offersScheduleId
  }
  ... on ActionViewFlyer {
    flyerId
  }
  ... on ActionViewFetchCustomUrl {
    type
  }
  ... on ActionViewCampaignSales {
    campaignId
  }
  ... on ActionViewOmniCampaignSales {
    omniCampaignId
  }
  ... on ActionViewFetchExternalUrl {
    to
  }
  ... on ActionViewOrder {
    orderId
  }
`;

/** A product's other prices, its unit and its variants, which cards, combos, lists and cart lines all need. */
export const PRODUCT_OPTION_FIELDS = `
  wholesale {
    price
    minimunQuantity
  }
  clubSale {
    minimunQuantity
    maximunQuantity
    discount
    price
    priceWithDiscount
    endDate
  }
  unitOfMeasurement {
    name
    abbreviation
  }
  variants {
    name
    percentage
    default
    id
  }
`;

export const COMBO_ITEM_FIELDS = `
  id
  comboItemId
  code
  price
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
  ${PRODUCT_OPTION_FIELDS}
  priorityQuantity
  priorityVariant {
    id
    name
    percentage
    default
  }
`;

/** The shopper's record. A login's response is cached as that of `Me`, so both must select the same fields. */
export const CONSUMER_FIELDS = `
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
    ${ADDRESS_FIELDS}
  }
`;

/** What a login returns. */
export const SESSION_FIELDS = `
  accessToken
  refreshToken {
    expiresIn
    token
  }
  consumer {
    ${CONSUMER_FIELDS}
  }
`;

/** What signing up and saving the profile return. */
export const SAVED_CONSUMER_FIELDS = `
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
`;
