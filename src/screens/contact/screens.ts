export { ContactUs, WorkUs } from './StoreMessage';
