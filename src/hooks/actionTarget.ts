/*
 * Turns an action from the back end into the route or URL to open, without navigating itself. The
 * action's type picks a resolver, which reads the unchecked fields through `textOf` and builds the
 * params of one screen. Null means that there is nothing to open, as when an id is missing, while
 * an unknown type throws. The departments are optional and only serve to find the parent of a
 * sub-department.
 */
import { SalesType } from '@/api/enums.generated';
import type { DepartmentsWithSubdepartmentsQuery, PushMessagesQuery } from '@/api/types.generated';
import { LANDING_PAGE } from '@/utils/landingPage';
import type { RouteName } from './routes';

/** The action of a banner, a button or a message, which is carried out on press. */
export type ActionLink = NonNullable<
  NonNullable<PushMessagesQuery['pushMessages']>['pushMessages'][number]['appAction']
>;
/** An action from a push message, whose fields are unchecked. */
export type ActionRecord = { __typename?: unknown; [field: string]: unknown };

export type Departments = NonNullable<DepartmentsWithSubdepartmentsQuery['store']>['departments'];

/**
 * Callers tell the two apart by the presence of `url`. The route is a plain string because a page
 * name from the back end may pass through unchecked.
 */
export type ActionTarget = { url: string } | { route: string; params: object };

/**
 * Numbers become text, so a product id of 42 gives '42'. Anything else, such as null or an object,
 * gives an empty string, which callers treat as missing.
 */
const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

const toRoute = (route: RouteName, params: object): ActionTarget => ({ route, params });

/** Leads to a screen that shows one record; null without the record's id. */
const toRecord = (route: RouteName, param: string, id: unknown) =>
  textOf(id) ? toRoute(route, { [param]: textOf(id) }) : null;

const toPartnerSite = (type: unknown) =>
  textOf(type) ? toRoute('external_site', { uri: '', customUrl: textOf(type) }) : null;

/**
 * Filters that aren't set leave no key behind. Brand ids ['7', '', '9'] become ['7', '9'], and a
 * price range needs both ends: a minimum of 5 alone is dropped.
 */
function searchFilters({ brandIds, minimumPrice, maximumPrice, sortBy }: ActionRecord) {
  const brands = Array.isArray(brandIds) ? brandIds.map(textOf).filter(Boolean) : [];
  return {
    ...(brands.length > 0 && { brandIds: brands }),
    ...(minimumPrice && maximumPrice ? { minimumPrice, maximumPrice } : {}),
    ...(sortBy ? { sortBy } : {}),
  };
}

/**
 * Top-level departments are tried first. If 11 is a child of 1, the result is department 1 with
 * sub-department 11; an id that isn't found, or a list that hasn't loaded, gives the id as the
 * department.
 */
function departmentParams(id: string, departments: Departments | undefined) {
  if (departments?.some((department) => department.id === id)) return { departmentId: id };
  const parent = departments?.find(({ children }) => children?.some((child) => child.id === id));
  return parent ? { departmentId: parent.id, subdepartmentId: id } : { departmentId: id };
}

/** Routes that the back end knows by another name. */
const routeNames: Record<string, RouteName> = { offers: 'club_offers' };

function toPage(name: string): ActionTarget | null {
  if (!name) return null;
  if (name === 'ecommerce') return toRoute('tab_menu', { screen: 'tab_home' });
  // Every name with this prefix opens the same screen, so 'club_offers_x' shows the general
  // offers.
  if (name.startsWith('club_offers')) {
    return toRoute('club_offers', { type: name === 'club_offers_activated' ? 'activatable' : SalesType.general });
  }
  return { route: routeNames[name] ?? name, params: {} };
}

type Resolver = (action: ActionRecord, departments?: Departments) => ActionTarget | null;

const resolvers: Record<string, Resolver> = {
  ActionSearch: (action) => toRoute('search', { q: textOf(action.search), ...searchFilters(action) }),
  ActionViewDepartment(action, departments) {
    const id = textOf(action.departmentId);
    if (!id) return null;
    // The slug is passed on for the landing page alone, and `q` only if there is a search text,
    // unlike in `ActionSearch`, which always sets it.
    return toRoute('search', {
      ...departmentParams(id, departments),
      ...(id === LANDING_PAGE && { slugPage: action.slug }),
      ...searchFilters(action),
      ...(action.search ? { q: textOf(action.search) } : {}),
    });
  },
  ActionViewProduct: ({ productId }) => toRecord('product_details', 'id', productId),
  ActionViewOrder: ({ orderId }) => toRecord('order_details', 'id', orderId),
  ActionViewCombo: ({ comboId }) => toRecord('combo', 'id', comboId),
  ActionViewFlyer: ({ flyerId }) => toRecord('flyer_details', 'id', flyerId),
  ActionViewSales: ({ offersScheduleId }) => toRecord('offers_schedule', 'scheduleId', offersScheduleId),
  ActionViewCampaignSales: ({ campaignId }) => toRecord('offers_schedule', 'campaignId', campaignId),
  ActionViewOmniCampaignSales: ({ omniCampaignId }) => toRecord('offers_schedule', 'omniCampaignId', omniCampaignId),
  ActionExternalLink: ({ to: url }) => (textOf(url) ? { url: textOf(url) } : null),
  ActionViewFetchCustomUrl: ({ type }) => toPartnerSite(type),
  ActionViewFetchExternalUrl: ({ to: type }) => toPartnerSite(type),
  ActionInternalPage: ({ to: name }) => toPage(textOf(name)),
  ActionExtraPage: () => null,
};

/** Returns the route or URL that an action opens, or null. Throws for a type that this version doesn't know. */
export function actionTarget(action: ActionRecord, departments?: Departments): ActionTarget | null {
  const type = textOf(action.__typename);
  // An own key is required, since a type such as 'toString' would otherwise find an inherited
  // function. A missing type becomes an empty string and throws too.
  if (!Object.hasOwn(resolvers, type)) throw new Error(`Unknown action "${type}"`);
  return resolvers[type]!(action, departments);
}
