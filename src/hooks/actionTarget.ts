import { SalesType } from '@/api/enums.generated';
import type { DepartmentsWithSubdepartmentsQuery, PushMessagesQuery } from '@/api/types.generated';
import type { RouteName } from './routes';

/** What the back end lets a banner, a button or a message do. */
export type ActionLink = NonNullable<
  NonNullable<PushMessagesQuery['pushMessages']>['pushMessages'][number]['appAction']
>;
/** The same, from a message: nobody has checked its fields. */
export type ActionRecord = { __typename?: unknown; [field: string]: unknown };

export type Departments = NonNullable<DepartmentsWithSubdepartmentsQuery['store']>['departments'];

export type ActionTarget = { address: string } | { route: string; params: object };

const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

const to = (route: RouteName, params: object): ActionTarget => ({ route, params });

/** For a screen that shows one record: leads nowhere without the record's id. */
const toOne = (route: RouteName, param: string, id: unknown) =>
  textOf(id) ? to(route, { [param]: textOf(id) }) : null;

const partner = (kind: unknown) => (textOf(kind) ? to('external_site', { uri: '', customUrl: textOf(kind) }) : null);

function filters({ brandIds, minimumPrice, maximumPrice, sortBy }: ActionRecord) {
  const brands = Array.isArray(brandIds) ? brandIds.map(textOf).filter(Boolean) : [];
  return {
    ...(brands.length > 0 && { brandIds: brands }),
    ...(minimumPrice && maximumPrice ? { minimumPrice, maximumPrice } : {}),
    ...(sortBy ? { sortBy } : {}),
  };
}

/** All landing pages have this id in place of a department's. */
export const LANDING_PAGE = '77777';

function inTree(id: string, departments: Departments | undefined) {
  if (departments?.some((department) => department.id === id)) return { departmentId: id };
  const parent = departments?.find(({ children }) => children?.some((child) => child.id === id));
  return parent ? { departmentId: parent.id, subdepartmentId: id } : { departmentId: id };
}

/** Routes whose key in the back end isn't their name. */
const names: Record<string, RouteName> = { offers: 'club_offers' };

function page(target: string): ActionTarget | null {
  if (!target) return null;
  if (target === 'ecommerce') return to('tab_menu', { screen: 'tab_home' });
  if (target.startsWith('club_offers')) {
    return to('club_offers', { type: target === 'club_offers_activated' ? 'activatable' : SalesType.general });
  }
  return { route: names[target] ?? target, params: {} };
}

type Read = (action: ActionRecord, departments?: Departments) => ActionTarget | null;

const kinds: Record<string, Read> = {
  ActionSearch: (action) => to('search', { q: textOf(action.search), ...filters(action) }),
  ActionViewDepartment(action, departments) {
    const id = textOf(action.departmentId);
    if (!id) return null;
    return to('search', {
      ...inTree(id, departments),
      ...(id === LANDING_PAGE && { slugPage: action.slug }),
      ...filters(action),
      ...(action.search ? { q: textOf(action.search) } : {}),
    });
  },
  ActionViewProduct: ({ productId }) => toOne('product_details', 'id', productId),
  ActionViewOrder: ({ orderId }) => toOne('order_details', 'id', orderId),
  ActionViewCombo: ({ comboId }) => toOne('combo', 'id', comboId),
  ActionViewFlyer: ({ flyerId }) => toOne('flyer_details', 'id', flyerId),
  ActionViewSales: ({ offersScheduleId }) => toOne('offers_schedule', 'scheduleId', offersScheduleId),
  ActionViewCampaignSales: ({ campaignId }) => toOne('offers_schedule', 'campaignId', campaignId),
  ActionViewOmniCampaignSales: ({ omniCampaignId }) => toOne('offers_schedule', 'omniCampaignId', omniCampaignId),
  ActionExternalLink: ({ to: address }) => (textOf(address) ? { address: textOf(address) } : null),
  ActionViewFetchCustomUrl: ({ type }) => partner(type),
  ActionViewFetchExternalUrl: ({ to: kind }) => partner(kind),
  ActionInternalPage: ({ to: target }) => page(textOf(target)),
  ActionExtraPage: () => null,
};

/** Where an action leads; null when it leads nowhere. A kind that this version doesn't know fails. */
export function actionTarget(action: ActionRecord, departments?: Departments): ActionTarget | null {
  const kind = textOf(action.__typename);
  if (!Object.hasOwn(kinds, kind)) throw new Error(`Unknown action "${kind}"`);
  return kinds[kind]!(action, departments);
}
