export { UnavailableScreen } from './UnavailableScreen';
export { UpdateScreen } from './UpdateScreen';
