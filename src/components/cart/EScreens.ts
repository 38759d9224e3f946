/** Maps the steps of a purchase to the store's fields that hold their notes. */
export const EScreens = {
  CART: 'customCartObservation',
  STEP_TIME_PICK_UP: 'observationStepTimePickUp',
  STEP_TIME_DELIVERY: 'observationStepTimeDelivery',
  PAYMENT_PICK_UP: 'observationPaymentPickUp',
  PAYMENT_DELIVERY: 'observationPaymentDelivery',
} as const;
