/*
 * Shows one row in four states, which share their args. The texts are a name and an address, not
 * translation keys, hence `raw`.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { ListItem } from './ListItem';

export default {
  title: 'ListItem',
  component: ListItem,
  args: {
    raw: true,
    title: 'Mercado Vila Boa Vista',
    subtitle: 'Avenida Presidente Juscelino Kubitschek, 1.234',
    PrefixComponent: <AwesomeIcon icon="store" />,
    SuffixComponent: <AwesomeIcon icon="chevron-right" />,
  },
  argTypes: { onPress: { action: 'pressed the row' } },
};

export const Basic = {};
/**
 * `undefined` replaces the shared value, so ListItem leaves out both parts.
 */
export const TitleOnly = { args: { subtitle: undefined, PrefixComponent: undefined } };
export const Disabled = { args: { disabled: true } };
export const Loading = { args: { loading: true } };
