/*
 * Answers the cart's questions about delivery and pick-up: which delivery types exist, what each
 * shipping method costs, which time slots are open, and what the shopper chooses among them. Slots
 * aren't stored; they are computed from the timetable at every request, so an id that a schedule
 * query returned is looked up again among fresh slots when it is saved. The chosen type, address,
 * slot and receiver are written onto the cart object itself. A change of type or address clears
 * the slot, so a slot has to be saved after the type.
 */
import { findShippingMethod, regions, shippingMethods, timetable } from '../data/checkout';
import { findProduct } from '../data/products';
import { day, now } from '../dates';
import type { Data, Domain } from '../domain';
import { ApiError } from '../errors';
import type { State } from '../state';
import type {
  CartDeliveryType,
  MutationSaveCartDeliveryScheduleArgs,
  MutationSaveCartDeliveryTypeArgs,
  MutationSaveCartPickUpScheduleArgs,
  MutationSaveRegionCartArgs,
  QueryCartDeliveryScheduleArgs,
  QueryCartPickUpScheduleArgs,
  ScheduleDay,
} from '../types.generated';
import { findOrCreateCart, openCart, success } from './cart';
import { totalsOf } from './cartResponse';
import { isPickUpOnly } from './cartLines';
import { storeByEcommerceId } from './places';
import { freightOf } from './prices';
import { productResponse, reais } from './products';

/**
 * Both sides are text of 16 characters, date, "T", hours and minutes, so comparing them as text
 * compares the times. A slot from 08:00 counts as begun at 08:00 sharp.
 */
const hasBegun = (date: string, from: string) => `${date}T${from}` <= now().slice(0, 16);

/** Returns the time slots of each day, with ids that are unique across days and shipping methods. */
const slots = (table: string) =>
  timetable[table]!.map((hours, index) => ({
    date: day(index),
    hours: hours.map((each) => ({
      ...each,
      id: `${table}-${day(index)}-${each.from}`,
      isOpen: !each.isFull && !hasBegun(day(index), each.from),
    })),
  }));

/**
 * Closed slots stay in the response, marked as disabled. A null price stays null, so that it can
 * be told apart from a slot that costs 0.
 */
const daysResponse = (table: string): Data<ScheduleDay>[] =>
  slots(table).map(({ date, hours }) => ({
    date,
    scheduleTimeRanges: hours.map(({ id, from, to, price, isOpen }) => ({
      id,
      fromTime: from,
      toTime: to,
      price: price === null ? null : reais(price),
      disabled: !isOpen,
    })),
  }));

/**
 * Finds a slot only while it is open: one that has filled up or begun since the shopper saw it
 * gives null, just like an unknown id. Ids start with the name of their table, so a pick-up slot
 * isn't found among those of a shipping method. The shipping method id is null for a table that
 * belongs to no method.
 */
function findSlot(table: string, id: string) {
  for (const { date, hours } of slots(table))
    for (const { from, to, price, isOpen, ...slot } of hours)
      if (slot.id === id && isOpen)
        return { shippingMethodId: findShippingMethod(table)?.id ?? null, date, from, to, price };
  return null;
}

/**
 * Keyed by the type that the store refuses, so each text points the shopper to the other type.
 */
const refusals: Record<CartDeliveryType, string> = {
  DELIVERY: 'Esta loja não está fazendo entregas. Escolha a retirada.',
  PICK_UP: 'Esta loja não tem balcão de retirada. Escolha a entrega.',
};

export const delivery: Domain = {
  queries: {
    cartDeliveryTypes: (_, { state }) => ({
      deliveryTypes: state.deliveryTypes.map((option) => ({ ...option, minPrice: reais(option.minPrice) })),
    }),
    deliverySimulation: () => ({
      deliveries: shippingMethods.map(({ id, name, minOrderPrice, freight }) => ({
        id,
        name,
        minOrderPrice: reais(minOrderPrice),
        deliveryValues: freight.map(({ from, to, price }) => ({
          from: reais(from),
          to: reais(to),
          price: reais(price),
        })),
      })),
    }),
    cartDeliverySchedule: ({ storeId }: QueryCartDeliveryScheduleArgs, context) => {
      const { state } = context;
      const cart = openCart(context, storeId);
      // Every method is listed, even one whose minimum the cart doesn't reach or that can't take
      // its pick-up-only products. The response carries what the app needs to show this, and
      // saveCartDeliverySchedule enforces it.
      return {
        deliveries: shippingMethods.map((method) => ({
          id: method.id,
          name: method.name,
          description: method.description,
          deliveryPrice: reais(freightOf(method, totalsOf(state, cart).items)),
          minOrderPrice: reais(method.minOrderPrice),
          pickupOnlyProductsAllowed: method.takesPickUpOnly,
          scheduleDates: daysResponse(method.id),
        })),
        pickupOnlyProducts: cart.lines
          .filter((line) => isPickUpOnly(state, line))
          .map(({ productId }) => ({ product: productResponse(findProduct(state, productId)!) })),
      };
    },
    cartPickUpSchedule: (_: QueryCartPickUpScheduleArgs, { shopper }) => {
      // Called only for its check: it fails for a guest, who therefore gets no schedule.
      shopper();
      return { scheduleDates: daysResponse('pickUp') };
    },
  },
  mutations: {
    saveCartDeliveryType: (args: MutationSaveCartDeliveryTypeArgs, context) => {
      const { storeId, deliveryType } = args;
      const store = storeByEcommerceId(context, storeId);
      if (!store) throw new ApiError('Escolha uma loja.');
      if (store.service.refuses === deliveryType) throw new ApiError(refusals[deliveryType]);
      const isDelivery = deliveryType === 'DELIVERY';
      // An address sent along with a pick-up is ignored. A delivery without an address gets null
      // here, which matches none of the shopper's addresses and is refused below.
      const addressId = isDelivery ? (args.addressId ?? null) : null;
      if (isDelivery && !context.shopper().addresses.some(({ id }) => id === addressId))
        throw new ApiError('Escolha um endereço de entrega.');

      // Comes after all the checks, so that a refused request doesn't create a cart.
      const cart = findOrCreateCart(context, storeId);
      // Saving the same type and address again keeps the slot. Any change drops it, because it was
      // chosen for the earlier type or address.
      if (cart.deliveryType !== deliveryType || cart.addressId !== addressId)
        Object.assign(cart, { deliveryType, addressId, slot: null });
      const { items } = totalsOf(context.state, cart);
      // Other stores get an empty list of regions, as does a pick-up.
      const hasRegions = isDelivery && store.logisticType === 'region';
      return {
        ...success,
        availableRegions: (hasRegions ? regions : []).map(({ minimumAmount, ...region }) => ({
          ...region,
          minimumAmount: reais(minimumAmount),
          isValid: items >= minimumAmount,
        })),
      };
    },
    saveRegionCart: ({ storeId, regionId }: MutationSaveRegionCartArgs, context) => {
      // Only checks the region against the cart's total, and writes nothing to the cart. A total
      // equal to the minimum is enough, as in isValid above.
      const { items } = totalsOf(context.state, openCart(context, storeId));
      const region = regions.find(({ id }) => id === regionId);
      if (!region || items < region.minimumAmount) throw new ApiError('Não entregamos este pedido nessa região.');
      return success;
    },
    saveCartDeliverySchedule: (args: MutationSaveCartDeliveryScheduleArgs, context) => {
      const { storeId, addressId, deliveryScheduleItemId, timeRangeId, receiverName } = args;
      const cart = openCart(context, storeId);
      const method = findShippingMethod(deliveryScheduleItemId);
      // An unknown shipping method leaves the slot undefined and gets the same answer as a slot
      // that is gone. From here on refusals are returned as a message, whereas
      // saveCartDeliveryType throws them.
      const slot = method && findSlot(method.id, timeRangeId);
      if (!slot) return { message: 'Este horário não está mais disponível.' };
      if (totalsOf(context.state, cart).items < method.minOrderPrice)
        return { message: 'Sua compra não chega ao valor mínimo desta entrega.' };
      if (!method.takesPickUpOnly && cart.lines.some((line) => isPickUpOnly(context.state, line)))
        return { message: 'Há produtos no carrinho que esta entrega não leva.' };
      Object.assign(cart, { deliveryType: 'DELIVERY', addressId, slot, receiverName });
      return success;
    },
    saveCartPickUpSchedule: (args: MutationSaveCartPickUpScheduleArgs, context) => {
      const { storeId, timeRangeId, receiverName } = args;
      const slot = findSlot('pickUp', timeRangeId);
      if (!slot) return { message: 'Este horário não está mais disponível.' };
      // Sets the type as well and removes the address, so that nothing of an earlier delivery
      // stays on the cart.
      Object.assign(openCart(context, storeId), { deliveryType: 'PICK_UP', addressId: null, slot, receiverName });
      return success;
    },
  },
  actions: {
    /**
     * {deliveryTypes}: the delivery types of all stores from now on, such as
     * `[{"deliveryType": "PICK_UP", "minPrice": 0, "deliversAddress": true}]`.
     */
    setDeliveryTypes: (state: State, { deliveryTypes }: Pick<State, 'deliveryTypes'>) => {
      state.deliveryTypes = deliveryTypes;
    },
  },
};
