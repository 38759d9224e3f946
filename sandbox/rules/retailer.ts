import type { Domain } from '../domain';
import { flagData, flagOf, type ButtonRecord } from '../data/retailer';
import type { State } from '../state';
import type { QueryAppMenuButtonsArgs, QueryConfigurationArgs } from '../types.generated';

type Patch = { [key: string]: unknown };

const isRecord = (value: unknown): value is Patch =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Merges a patch into a record, nested records too; lists are replaced. */
function merge(record: Patch, patch: Patch) {
  for (const [key, value] of Object.entries(patch)) {
    const current = record[key];
    if (isRecord(current) && isRecord(value)) merge(current, value);
    else record[key] = value;
  }
}

/**
 * Returns a flag's configuration, or the default flag's if that one is missing or unknown. If there are no flags, it
 * returns the first configuration.
 */
export const configurationOf = ({ configurations, flags }: State, flagId?: string | null) => {
  const find = (id?: string) => configurations.find(({ retailerFlagId }) => retailerFlagId === id);
  return find(flagId ?? undefined) ?? find(flags.find((flag) => flag.default)?.id) ?? configurations[0];
};

export const retailer: Domain = {
  queries: {
    configuration: ({ retailerFlagId }: QueryConfigurationArgs, { state }) =>
      configurationOf(state, retailerFlagId) ?? null,
    company: (_, { state }) => state.company,
    retailerFlags: (_, { state }) => state.flags,
    tutorial: (_, { state }) => state.tutorial,
    checkUpdate: (_, { state }) => state.update,
    appMenuButtons: ({ club, ecommerce, buttonType }: QueryAppMenuButtonsArgs, { state }) =>
      state.menuButtons.filter(
        (button) =>
          button.buttonType === (buttonType ?? 'MENU') &&
          ((club && button.club) || (ecommerce && button.ecommerce) || (button.club && button.ecommerce)),
      ),
  },
  actions: {
    /** {retailerFlagId?, patch}: changes the configuration of a flag, nested fields too. */
    changeConfiguration: (state, { retailerFlagId, patch }: { retailerFlagId?: string; patch: Patch }) => {
      const configuration = configurationOf(state, retailerFlagId);
      if (configuration) merge(configuration, patch);
      return configuration;
    },
    /** {patch}: changes the company's record. */
    changeCompany: (state, { patch }: { patch: Partial<State['company']> }) => Object.assign(state.company, patch),
    /** Makes all flags selectable, including the shop-only one and the one with neither side. */
    listAllFlags: (state) => (state.flags = flagData.map(flagOf)),
    /** Leaves no flags to choose from, as for a retailer with a single one. */
    removeFlags: (state) => {
      state.flags = [];
      return null;
    },
    /** {buttons}: replaces all menu buttons. */
    setMenuButtons: (state, { buttons }: { buttons: ButtonRecord[] }) => {
      state.menuButtons = buttons;
      return buttons;
    },
    /** {status}: the result of the app's update checks. With "forced" the app shows only the update screen. */
    setUpdate: (state, { status }: { status: 'ok' | 'recommended' | 'forced' }) => {
      state.update.status = status;
      return state.update;
    },
  },
};
