export { ClubHomeScreen } from './ClubHomeScreen';
