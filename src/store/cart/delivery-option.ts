/** How a line of the bag reaches the shopper, named by the shipment that it belongs to. */
export enum DeliveryOption {
  /** Every bag has this shipment. */
  Home = 'me',
  Store = 'store',
}
