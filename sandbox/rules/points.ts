import { randomUUID } from 'node:crypto';
import type { ActiveVoucher, PointsEvent } from '../data/points';
import { now } from '../dates';
import type { Domain } from '../domain';
import { ApiError } from '../errors';
import { paged } from '../paging';
import type { State } from '../state';
import type { MutationActivateVoucherArgs, QueryGetPointsHistoryArgs } from '../types.generated';
import { unitOf } from './places';

const eventsOf = ({ pointsEvents }: State, personId: string) =>
  pointsEvents.filter((event) => event.personId === personId);

const balance = (events: PointsEvent[]) => events.reduce((sum, { points }) => sum + points, 0);

const activeVoucherOf = ({ activeVouchers }: State, personId: string) =>
  activeVouchers.find((voucher) => voucher.personId === personId);

const addEvent = (
  state: State,
  { personId, unitId, cents }: ActiveVoucher,
  event: Pick<PointsEvent, 'type' | 'points'>,
) => state.pointsEvents.unshift({ personId, unitId, cents, at: now(), ...event });

const money = ({ cents = 0 }: { cents?: number }) => cents / 100;

export const points: Domain = {
  queries: {
    points: (_, { state, shopper }) => {
      const events = eventsOf(state, shopper().id);
      return { total: balance(events), updated_at: events[0]?.at ?? null };
    },
    getPointsHistory: (args: QueryGetPointsHistoryArgs, { state, shopper }) =>
      paged(eventsOf(state, shopper().id), args),
    vouchers: (_, { state }) => state.vouchers,
    activeVoucher: (_, { state, shopper }) => activeVoucherOf(state, shopper().id) ?? null,
  },
  mutations: {
    activateVoucher: ({ _id, unitId }: MutationActivateVoucherArgs, { state, shopper }) => {
      const { id: personId } = shopper();
      const voucher = state.vouchers.find((each) => each._id === _id);
      const unit = state.units.find(({ id_erp }) => id_erp === unitId);
      if (!voucher || !unit) throw new ApiError('Este voucher não está mais disponível.');
      if (activeVoucherOf(state, personId)) throw new ApiError('Use ou cancele o voucher ativo antes de trocar outro.');
      if (balance(eventsOf(state, personId)) < voucher.points)
        throw new ApiError('Seu saldo de pontos não é suficiente.');
      const active = { ...voucher, _id: randomUUID(), personId, unitId: unit._id, activated_at: now() };
      state.activeVouchers.push(active);
      addEvent(state, active, { type: 'VOUCHER_PURCHASED', points: -voucher.points });
      return active;
    },
    cancelActiveVoucher: (_, { state, shopper }) => {
      const active = activeVoucherOf(state, shopper().id);
      if (!active) throw new ApiError('Você não tem um voucher ativo.');
      state.activeVouchers.splice(state.activeVouchers.indexOf(active), 1);
      addEvent(state, active, { type: 'VOUCHER_CANCELED', points: active.points });
      return active;
    },
  },
  fields: {
    PointsVoucher: { money, unit: unitOf },
    PointsHistoryItem: { money, unit: unitOf, date: ({ at }: PointsEvent) => at.slice(0, 10) },
  },
};
