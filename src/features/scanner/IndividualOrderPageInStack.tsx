import { OrderPage } from '@/features/org-orders/OrderPage';

/** One order on top of the scanner. */
export const IndividualOrderPageInStack = () => <OrderPage />;
