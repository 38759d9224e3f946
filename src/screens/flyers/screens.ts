export { FlyerDetails } from './FlyerDetails';
export { Flyers } from './Flyers';
