import { createContext, use } from 'react';

export interface CarouselValue {
  /** The slide that is in view, counted from 1. */
  currentItem: number;
  totalItems: number;
}

/** What a carousel tells those inside it. */
export const CarouselContext = createContext<CarouselValue>({ currentItem: 1, totalItems: 0 });

export const useCarouselContext = (): CarouselValue => use(CarouselContext);
