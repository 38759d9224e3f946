export { Details } from './details/Details';
export { Stores } from './map/Stores';
