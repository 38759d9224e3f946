import { SalesType } from '@/api/enums.generated';
import type { DepartmentsWithSubdepartmentsQuery, PushMessagesQuery } from '@/api/types.generated';
import type { RouteName } from './routes';

/** What a banner, a button or a message does when it's pressed. */
export type ActionLink = NonNullable<
  NonNullable<PushMessagesQuery['pushMessages']>['pushMessages'][number]['appAction']
>;
/** The same from a push message, whose fields are unchecked. */
export type ActionRecord = { __typename?: unknown; [field: string]: unknown };

export type Departments = NonNullable<DepartmentsWithSubdepartmentsQuery['store']>['departments'];

export type ActionTarget = { url: string } | { route: string; params: object };

const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

const to = (route: RouteName, params: object): ActionTarget => ({ route, params });

/** For a screen that shows one record: null without the record's id. */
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

/** All landing pages have this id instead of a department's. */
export const LANDING_PAGE = '77777';

function departmentParams(id: string, departments: Departments | undefined) {
  if (departments?.some((department) => department.id === id)) return { departmentId: id };
  const parent = departments?.find(({ children }) => children?.some((child) => child.id === id));
  return parent ? { departmentId: parent.id, subdepartmentId: id } : { departmentId: id };
}

/** Routes that the back end knows by another name. */
const names: Record<string, RouteName> = { offers: 'club_offers' };

function page(target: string): ActionTarget | null {
  if (!target) return null;
  if (target === 'ecommerce') return to('tab_menu', { screen: 'tab_home' });
  if (target.startsWith('club_offers')) {
    return to('club_offers', { type: target === 'club_offers_activated' ? 'activatable' : SalesType.general });
  }
  return { route: names[target] ?? target, params: {} };
}

type Resolve = (action: ActionRecord, departments?: Departments) => ActionTarget | null;

const resolvers: Record<string, Resolve> = {
  ActionSearch: (action) => to('search', { q: textOf(action.search), ...filters(action) }),
  ActionViewDepartment(action, departments) {
    const id = textOf(action.departmentId);
    if (!id) return null;
    return to('search', {
      ...departmentParams(id, departments),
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
  ActionExternalLink: ({ to: url }) => (textOf(url) ? { url: textOf(url) } : null),
  ActionViewFetchCustomUrl: ({ type }) => partner(type),
  ActionViewFetchExternalUrl: ({ to: kind }) => partner(kind),
  ActionInternalPage: ({ to: target }) => page(textOf(target)),
  ActionExtraPage: () => null,
};

/** The route or URL that an action opens; null if there's none. Throws for a type that this version doesn't know. */
export function actionTarget(action: ActionRecord, departments?: Departments): ActionTarget | null {
  const kind = textOf(action.__typename);
  if (!Object.hasOwn(resolvers, kind)) throw new Error(`Unknown action "${kind}"`);
  return resolvers[kind]!(action, departments);
}
