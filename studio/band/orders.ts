import type { Order } from '../order';

export const orders: Order[] = [];
