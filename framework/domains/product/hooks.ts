/*
 * Builds the React hooks of the product domain, each from a place in the state, and binds them to
 * the place that the app uses. One hook gives the facade; the others select a piece of state and
 * return undefined where it is missing.
 */
import { getDefaultedEntity } from '@framework/cellary';
import { appLens, type DomainPlace } from '@framework/domains/machinery/domain-state';
import { useDomain, useFacade } from '@framework/domains/machinery/hooks';
import { makeProductFacade } from './facade';
import type { ProductInstanceState } from './records';

type ProductDomain<Root> = DomainPlace<Root, ProductInstanceState>;

export function makeUseProduct<Root>(domain: ProductDomain<Root>) {
  // Made once for each hook that is built, not at each drawing, so useFacade gets the same
  // function every time.
  const facadeOf = makeProductFacade(domain);
  return () => useFacade(facadeOf);
}

export const makeUseProductInstance =
  <Root>(domain: ProductDomain<Root>) =>
  ({ instanceId }: { instanceId?: string }) =>
    useDomain(domain, (state) => getDefaultedEntity(instanceId)(state?.instances), [instanceId]);

/**
 * The selector closes over both ids, so both are listed as dependencies; one left out could keep
 * showing the former product.
 */
export const makeUseProductData =
  <Root>(domain: ProductDomain<Root>) =>
  ({ instanceId, productId }: { instanceId?: string; productId?: string }) =>
    useDomain(
      domain,
      (state) => getDefaultedEntity(productId)(getDefaultedEntity(instanceId)(state?.instances)?.products),
      [instanceId, productId],
    );

/**
 * Without a categoryId the default entity is taken, not the root category as in the facade.
 */
export const makeUseCategoryData =
  <Root>(domain: ProductDomain<Root>) =>
  ({ instanceId, categoryId }: { instanceId?: string; categoryId?: string }) =>
    useDomain(
      domain,
      (state) => getDefaultedEntity(categoryId)(getDefaultedEntity(instanceId)(state?.instances)?.categories),
      [instanceId, categoryId],
    );

const ofApp = { lens: appLens<ProductInstanceState>('product') };

export const useProduct = makeUseProduct(ofApp);
export const useProductInstance = makeUseProductInstance(ofApp);
export const useProductData = makeUseProductData(ofApp);
export const useCategoryData = makeUseCategoryData(ofApp);
