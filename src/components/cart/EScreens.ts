/** The store's field that holds the note for each step of a purchase. */
export const EScreens = {
  CART: 'customCartObservation',
  STEP_TIME_PICK_UP: 'observationStepTimePickUp',
  STEP_TIME_DELIVERY: 'observationStepTimeDelivery',
  PAYMENT_PICK_UP: 'observationPaymentPickUp',
  PAYMENT_DELIVERY: 'observationPaymentDelivery',
} as const;
