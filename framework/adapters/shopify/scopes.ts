/** What a token may be allowed to read beyond the catalogue. */
export const AccessScopeMap = {
  ProductTags: 'unauthenticated_read_product_tags',
  ProductInventory: 'unauthenticated_read_product_inventory',
  ProductStoreLocations: 'unauthenticated_read_product_pickup_locations',
  CustomerTags: 'unauthenticated_read_customer_tags',
  SellingPlans: 'unauthenticated_read_selling_plans',
} as const;

/** What listings can tell of their products beyond the basics. */
export const ProductIndexExpansions = ['inventory', 'metadata', 'options', 'tags', 'variants'] as const;
export const ProductsExpansions = ProductIndexExpansions;
export const OrderListExpansions = ['products', 'productMetadata', 'productTags', 'variantMetadata'] as const;

type Names = ReadonlySet<string>;

/** The parts of products that the shop leaves out, unless the token may read them. */
export const flagsOf = (scopes: Names) => ({
  includeInventory: scopes.has(AccessScopeMap.ProductInventory),
  includeProductTags: scopes.has(AccessScopeMap.ProductTags),
  includeStoreAvailability: scopes.has(AccessScopeMap.ProductStoreLocations),
});

export const customerFlagsOf = (scopes: Names) => ({
  includeCustomerTags: scopes.has(AccessScopeMap.CustomerTags),
});

/** Carts of the cart API tell of their customer and of subscriptions too. */
export const cartFlagsOf = (scopes: Names) => ({
  ...flagsOf(scopes),
  ...customerFlagsOf(scopes),
  includeSellingPlans: scopes.has(AccessScopeMap.SellingPlans),
});

/** The parts of a product in a listing have to be wanted as well. */
export const listingFlagsOf = (scopes: Names, expansions: Names) => ({
  includeInventory: scopes.has(AccessScopeMap.ProductInventory) && expansions.has('inventory'),
  includeProductTags: scopes.has(AccessScopeMap.ProductTags) && expansions.has('tags'),
  includeProductMetadata: expansions.has('metadata'),
  includeProductOptions: expansions.has('options'),
  includeProductVariants: expansions.has('variants'),
});

/** A single order comes with everything. */
export const orderFlagsOf = (scopes: Names) => ({
  includeProductTags: scopes.has(AccessScopeMap.ProductTags),
  includeLineItems: true,
  includeProductMetadata: true,
  includeVariantMetadata: true,
});
