export { ChangePassword } from './ChangePassword';
export { MyProfile } from './MyProfile';
