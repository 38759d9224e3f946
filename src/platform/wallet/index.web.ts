export { googleWallet as wallet } from './googleWallet';
