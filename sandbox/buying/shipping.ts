import type { Site } from '../shop/sites.ts';

export interface ShippingMethod {
  id: string;
  name: string;
  description: string;
  price: number;
  /** The worth of merchandise from which it costs nothing. */
  freeFrom: number;
}

const standard = { id: 'standard', name: 'Standard Delivery', description: '3 to 6 business days' };
const express = { id: 'express', name: 'Express Delivery', description: '1 to 3 business days' };

/** The first one is what a shipment gets unless the shopper chooses. */
const toHome: Record<Site, readonly ShippingMethod[]> = {
  SVAU: [
    { ...standard, price: 9.95, freeFrom: 180 },
    { ...express, price: 14.95, freeFrom: 300 },
  ],
  SVNZ: [
    { ...standard, price: 9.95, freeFrom: 150 },
    { ...express, price: 16.95, freeFrom: 300 },
  ],
  SVUS: [
    { ...standard, price: 7.95, freeFrom: 180 },
    { ...express, price: 19.95, freeFrom: 300 },
  ],
  SVCA: [
    { ...standard, price: 9.95, freeFrom: 180 },
    { ...express, price: 22.95, freeFrom: 300 },
  ],
};

const toStore: readonly ShippingMethod[] = [
  { id: 'pickup', name: 'Click & Collect', description: 'Ready in 4 hours', price: 0, freeFrom: 0 },
];

/** The app gives the shipment of what is picked up in a store this id. */
export const isToStore = (shipmentId: string) => shipmentId === 'store';

export const shippingMethods = (site: Site, shipmentId: string) =>
  isToStore(shipmentId) ? toStore : toHome[site];
