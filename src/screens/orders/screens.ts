export { OrderDetails } from './details/OrderDetails';
export { OrderHistory } from './history/OrderHistory';
export { Pix } from './pix/Pix';
export { OrderReview } from './review/OrderReview';
