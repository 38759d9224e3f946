export { Economizer } from './Economizer';
export { EconomizerDetails } from './EconomizerDetails';
