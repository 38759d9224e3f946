export { VoucherActivation } from './activation/VoucherActivation';
export { PointsHistory } from './history/PointsHistory';
export { Points } from './Points';
export { PointsTutorial } from './tutorial/PointsTutorial';
