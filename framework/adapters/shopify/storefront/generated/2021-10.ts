// Made by scripts/storefront.ts.

import { join, sdkOf } from '../sdk';

/**
 * The fragment texts stand first because the documents below read them while the module loads, and
 * a const cannot be read before its line has run. This one uses no variables, so an operation that
 * spreads it has nothing to declare for it.
 */
const MetafieldText = "fragment Metafield on Metafield{createdAt description id key namespace type updatedAt value}";
/**
 * imageFromNode takes originalSrc as the uri, with width and height beside it. The fragment sets
 * no size itself: a limit is an argument of the field that spreads it, as in
 * image(maxHeight:$imageMaxHeight) of Variant.
 */
const ImageText = "fragment Image on Image{id originalSrc altText height width}";
/**
 * Brings four variables along, imageMaxHeight, imageMaxWidth, includeStoreAvailability and
 * includeInventory, and GraphQL refuses an operation that spreads it without declaring them. The
 * image field is asked for four times with different arguments, so three of them need an alias to
 * get a key of their own in the answer. toSwatch reads swatch3x: 36 at scale 3 makes a picture of
 * up to 108 pixels a side.
 */
const VariantText = "fragment Variant on ProductVariant{metafields(first:250){edges{node{...Metafield}}}storeAvailability(first:250)@include(if:$includeStoreAvailability){edges{node{available location{address{address1 address2 city country countryCode formatted latitude longitude phone province provinceCode zip}id name}pickUpTime}}}availableForSale compareAtPriceV2{amount currencyCode}currentlyNotInStock id image(maxHeight:$imageMaxHeight maxWidth:$imageMaxWidth){...Image}priceV2{amount currencyCode}quantityAvailable@include(if:$includeInventory)requiresShipping selectedOptions{name value}sku title unitPrice{amount currencyCode}unitPriceMeasurement{measuredType quantityUnit quantityValue referenceUnit referenceValue}weight weightUnit swatch1x:image{alt:altText uri:transformedSrc(maxWidth:36 maxHeight:36 scale:1)}swatch2x:image{alt:altText uri:transformedSrc(maxWidth:36 maxHeight:36 scale:2)}swatch3x:image{alt:altText uri:transformedSrc(maxWidth:36 maxHeight:36 scale:3)}}";
/**
 * __typename tells which of the four branches has been filled. The id is asked for inside each
 * branch, so a new kind of media needs a branch of its own to bring its id and sources.
 */
const MediaText = "fragment Media on Media{__typename alt mediaContentType previewImage{...Image}...on ExternalVideo{embeddedUrl host id}...on MediaImage{id image{...Image}}...on Model3d{id sources{filesize format mimeType url}}...on Video{id sources{format height mimeType url width}}}";
/**
 * The mapping function product takes the price from the first node of variants, so the order in
 * which they arrive matters. Its lists stop at 250 entries, and of these only variants asks for
 * pageInfo, whose hasNextPage tells that there are more. It uses the image sizes,
 * includeProductTags and includeInventory itself, and needs includeStoreAvailability through
 * Variant.
 */
const ProductText = "fragment Product on Product{collections(first:250){edges{node{id title handle}}}images(first:250 maxHeight:$imageMaxHeight maxWidth:$imageMaxWidth){edges{node{...Image}}}media(first:250){edges{node{...Media}}}metafields(first:250){edges{node{...Metafield}}}variants(first:250){pageInfo{hasNextPage hasPreviousPage}edges{cursor node{...Variant}}}availableForSale compareAtPriceRange{maxVariantPrice{amount currencyCode}minVariantPrice{amount currencyCode}}createdAt description descriptionHtml handle id onlineStoreUrl options{id name values}priceRange{maxVariantPrice{amount currencyCode}minVariantPrice{amount currencyCode}}productType publishedAt seo{description title}tags@include(if:$includeProductTags)title totalInventory@include(if:$includeInventory)updatedAt vendor}";
/**
 * An adjustment is either an amount taken off, a fixed price or a percentage. The three have
 * differently named fields, so __typename has to be read before the value.
 */
const SellingPlanText = "fragment SellingPlan on SellingPlan{description id name options{name value}priceAdjustments{adjustmentValue{__typename ...on SellingPlanFixedAmountPriceAdjustment{adjustmentAmount{amount currencyCode}}...on SellingPlanFixedPriceAdjustment{price{amount currencyCode}}...on SellingPlanPercentagePriceAdjustment{adjustmentPercentage}}orderCount}recurringDeliveries}";
/**
 * Prices a selling plan for one line. The plan itself comes through the SellingPlan fragment, so a
 * document with this text needs that one as well.
 */
const SellingPlanAllocationText = "fragment SellingPlanAllocation on SellingPlanAllocation{priceAdjustments{compareAtPrice{amount currencyCode}perDeliveryPrice{amount currencyCode}price{amount currencyCode}unitPrice{amount currencyCode}}sellingPlan{...SellingPlan}}";
/**
 * The merchandise is spread as a Variant, and its product is added in a branch of its own because
 * the Variant fragment does not lead back to the product. With includeSellingPlans false, the key
 * sellingPlanAllocation is absent from the answer, not null.
 */
const CartApiLineText = "fragment CartApiLine on CartLine{attributes{key value}discountAllocations{discountedAmount{amount currencyCode}}estimatedCost{subtotalAmount{amount currencyCode}totalAmount{amount currencyCode}}id merchandise{...Variant ...on ProductVariant{product{...Product}}}quantity sellingPlanAllocation@include(if:$includeSellingPlans){...SellingPlanAllocation}}";
/**
 * The formatted lines include company and name, because both arguments are true. A view that
 * prints the name separately would show it twice.
 */
const AddressText = "fragment Address on MailingAddress{address1 address2 city company country countryCodeV2 firstName formatted(withCompany:true withName:true)formattedArea id lastName latitude longitude name phone province provinceCode zip}";
/**
 * The default address is told by its id alone. To find it, compare that id with those in
 * addresses, which holds 100 at most.
 */
const SavedAddressesText = "fragment SavedAddresses on Customer{addresses(first:100){edges{node{...Address}}}defaultAddress{id}}";
/**
 * Contains SavedAddresses, so whoever reads a customer has the addresses too and needs no second
 * request. tags is missing from the answer unless includeCustomerTags is true.
 */
const CustomerText = "fragment Customer on Customer{...SavedAddresses metafields(first:250){edges{node{...Metafield}}}acceptsMarketing createdAt displayName email firstName id lastName phone tags@include(if:$includeCustomerTags)updatedAt}";
/**
 * Gathers the variables of lines and customer: two image sizes and the five flags that cartFlagsOf
 * makes. A flag added to a fragment below it has to be added there and to the operations that
 * return this cart.
 */
const CartApiObjectText = "fragment CartApiObject on Cart{lines(first:250){edges{node{...CartApiLine}}}attributes{key value}buyerIdentity{countryCode customer{...Customer}email phone}checkoutUrl createdAt discountCodes{applicable code}estimatedCost{subtotalAmount{amount currencyCode}totalAmount{amount currencyCode}totalDutyAmount{amount currencyCode}totalTaxAmount{amount currencyCode}}id note updatedAt}";
/**
 * A discount by code has a code and tells whether it is applicable, while the automatic, manual
 * and script ones have a title instead. The value is either money or a percentage, so it carries a
 * __typename of its own.
 */
const DiscountApplicationText = "fragment DiscountApplication on DiscountApplication{__typename ...on AutomaticDiscountApplication{title}...on DiscountCodeApplication{applicable code}...on ManualDiscountApplication{title}...on ScriptDiscountApplication{title}allocationMethod targetSelection targetType value{__typename ...on MoneyV2{amount currencyCode}...on PricingPercentageValue{percentage}}}";
/**
 * Spreads the variant and, beside it, the whole product the variant belongs to. This is why a
 * checkout document needs the Media text too, though no line item names it directly.
 */
const CartItemText = "fragment CartItem on CheckoutLineItem{customAttributes{key value}discountAllocations{allocatedAmount{amount currencyCode}discountApplication{...DiscountApplication}}id quantity title unitPrice{amount currencyCode}variant{...Variant product{...Product}}}";
/**
 * The handle is what identifies a rate: checkoutShippingLineUpdate takes it as shippingRateHandle.
 * Title and price are there to be shown.
 */
const ShippingRateText = "fragment ShippingRate on ShippingRate{handle priceV2{amount currencyCode}title}";
/**
 * Named Cart but defined on Checkout, so it cannot be spread on the Cart type that CartApiObject
 * reads. It needs the two image sizes and the three flags of flagsOf, and none for customers or
 * selling plans, which it does not ask for.
 */
const CartText = "fragment Cart on Checkout{discountApplications(first:250){edges{cursor node{...DiscountApplication}}}lineItems(first:250){edges{node{...CartItem}}}appliedGiftCards{amountUsedV2{amount currencyCode}balanceV2{amount currencyCode}id lastCharacters presentmentAmountUsed{amount currencyCode}}buyerIdentity{countryCode}completedAt createdAt currencyCode customAttributes{key value}email id lineItemsSubtotalPrice{amount currencyCode}note orderStatusUrl paymentDueV2{amount currencyCode}ready requiresShipping shippingAddress{...Address}shippingDiscountAllocations{allocatedAmount{amount currencyCode}discountApplication{...DiscountApplication}}shippingLine{...ShippingRate}subtotalPriceV2{amount currencyCode}taxExempt taxesIncluded totalDuties{amount currencyCode}totalPriceV2{amount currencyCode}totalTaxV2{amount currencyCode}updatedAt webUrl}";
/**
 * Tells of the card by its masked number and its first and last digits. ready and errorMessage
 * have to be read together with the transaction: a payment that has come back need not be
 * finished.
 */
const PaymentText = "fragment Payment on Payment{amountV2{amount currencyCode}billingAddress{...Address}checkout{id}creditCard{brand expiryMonth expiryYear firstDigits firstName lastDigits lastName maskedNumber}errorMessage id idempotencyKey nextActionUrl ready test transaction{amountV2{amount currencyCode}kind statusV2 test}}";
/**
 * The variant is written out here instead of spreading Variant, so it has neither priceV2 nor
 * swatches. That is the shape OrderedVariant stands for, and the reason why the mapping function
 * variant looks for the price keys before it reads them. Three flags govern the metafields of the
 * variant, the metafields of the product and its tags.
 */
const OrderItemText = "fragment OrderItem on OrderLineItem{currentQuantity customAttributes{key value}discountAllocations{allocatedAmount{amount currencyCode}discountApplication{...DiscountApplication}}discountedTotalPrice{amount currencyCode}originalTotalPrice{amount currencyCode}quantity title variant{metafields(first:250)@include(if:$includeVariantMetadata){edges{node{...Metafield}}}availableForSale currentlyNotInStock id image{...Image}requiresShipping selectedOptions{name value}sku title weightUnit product{images(first:1){edges{node{...Image}}}metafields(first:250)@include(if:$includeProductMetadata){edges{node{...Metafield}}}description descriptionHtml handle id onlineStoreUrl options{id name values}productType tags@include(if:$includeProductTags)title vendor}}}";
/**
 * Repeats the amounts of a line item but gives just the id of its variant. Titles of options and
 * pictures have to be looked up among the line items of the order.
 */
const FulfillmentText = "fragment Fulfillment on Fulfillment{trackingCompany trackingInfo{number url}fulfillmentLineItems(first:250){edges{node{quantity lineItem{currentQuantity customAttributes{key value}discountAllocations{allocatedAmount{amount currencyCode}discountApplication{...DiscountApplication}}discountedTotalPrice{amount currencyCode}originalTotalPrice{amount currencyCode}quantity title variant{id}}}}}}";
/**
 * Needs the four flags that orderFlagsOf makes. With includeLineItems false the key lineItems is
 * absent, yet the other three flags must still be declared and sent, because the fragment for line
 * items stays in the document.
 */
const OrderText = "fragment Order on Order{discountApplications(first:250){edges{cursor node{...DiscountApplication}}}lineItems(first:250)@include(if:$includeLineItems){edges{node{...OrderItem}}}metafields(first:250){edges{node{...Metafield}}}canceledAt currencyCode currentSubtotalPrice{amount currencyCode}currentTotalDuties{amount currencyCode}currentTotalPrice{amount currencyCode}currentTotalTax{amount currencyCode}customerLocale customerUrl edited email financialStatus fulfillmentStatus id name orderNumber originalTotalDuties{amount currencyCode}originalTotalPrice{amount currencyCode}phone processedAt shippingAddress{...Address}statusUrl subtotalPriceV2{amount currencyCode}successfulFulfillments{...Fulfillment}totalPriceV2{amount currencyCode}totalRefundedV2{amount currencyCode}totalShippingPriceV2{amount currencyCode}totalTaxV2{amount currencyCode}}";
/**
 * Describes a collection without its products. ProductIndex adds a page of them to these same
 * fields.
 */
const CategoryText = "fragment Category on Collection{metafields(first:250){edges{node{...Metafield}}}description descriptionHtml handle id image{...Image}title updatedAt}";
/**
 * Holds what getOptions needs, the selected options, availability and a swatch, and no price. A
 * product in a listing is therefore priced by its price range.
 */
const BasicVariantText = "fragment BasicVariant on ProductVariant{id availableForSale selectedOptions{name value}swatch1x:image{alt:altText uri:transformedSrc(maxWidth:36 maxHeight:36 scale:1)}swatch2x:image{alt:altText uri:transformedSrc(maxWidth:36 maxHeight:36 scale:2)}swatch3x:image{alt:altText uri:transformedSrc(maxWidth:36 maxHeight:36 scale:3)}}";
/**
 * Uses the five flags that listingFlagsOf makes. When includeProductOptions or
 * includeProductVariants is false, that key is missing, and basicProduct then leaves its options
 * undefined. One image is asked for, unlike the 250 of Product.
 */
const BasicProductText = "fragment BasicProduct on Product{images(first:1){edges{node{...Image}}}metafields(first:250)@include(if:$includeProductMetadata){edges{node{...Metafield}}}availableForSale compareAtPriceRange{maxVariantPrice{amount currencyCode}minVariantPrice{amount currencyCode}}handle id onlineStoreUrl options@include(if:$includeProductOptions){id name values}priceRange{maxVariantPrice{amount currencyCode}minVariantPrice{amount currencyCode}}productType tags@include(if:$includeProductTags)title totalInventory@include(if:$includeInventory)vendor variants(first:250)@include(if:$includeProductVariants){edges{node{...BasicVariant}}}}";
/**
 * Adds six variables for paging and sorting to the five flags of BasicProduct. A page is taken
 * either forwards, with first and after, or backwards, with last and before.
 */
const ProductIndexText = "fragment ProductIndex on Collection{...Category products(after:$after before:$before first:$first last:$last reverse:$reverse sortKey:$sortKey){pageInfo{hasNextPage hasPreviousPage}edges{cursor node{...BasicProduct}}}}";

/**
 * The exported documents name a fragment and whatever it spreads, directly or through another one.
 * GraphQL refuses a document with a spread that has no definition, and also one that defines the
 * same fragment twice, so each text is listed once.
 */
export const MetafieldFragmentDoc = join(MetafieldText);
export const ImageFragmentDoc = join(ImageText);
/**
 * Variant spreads Metafield and Image, and neither of these spreads anything further, so the list
 * ends here.
 */
export const VariantFragmentDoc = join(VariantText, MetafieldText, ImageText);
export const MediaFragmentDoc = join(MediaText, ImageText);
/**
 * Image is reached in three ways, from Product itself, from Media and from Variant, but is listed
 * once.
 */
export const ProductFragmentDoc = join(ProductText, ImageText, MediaText, MetafieldText, VariantText);
export const SellingPlanFragmentDoc = join(SellingPlanText);
export const SellingPlanAllocationFragmentDoc = join(SellingPlanAllocationText, SellingPlanText);
/**
 * Metafield and Image serve both Variant and Product. SellingPlan is needed though CartApiLine
 * does not name it, since SellingPlanAllocation spreads it.
 */
export const CartApiLineFragmentDoc = join(CartApiLineText, VariantText, MetafieldText, ImageText, ProductText, MediaText, SellingPlanAllocationText, SellingPlanText);
export const AddressFragmentDoc = join(AddressText);
export const SavedAddressesFragmentDoc = join(SavedAddressesText, AddressText);
/**
 * Address is needed because of SavedAddresses, which Customer spreads.
 */
export const CustomerFragmentDoc = join(CustomerText, SavedAddressesText, AddressText, MetafieldText);
/**
 * Twelve texts, the longest list here. The operations that return the cart of the cart API repeat
 * it after their own text, so a new spread in one of these fragments means adding its text to
 * those lists as well.
 */
export const CartApiObjectFragmentDoc = join(CartApiObjectText, CartApiLineText, VariantText, MetafieldText, ImageText, ProductText, MediaText, SellingPlanAllocationText, SellingPlanText, CustomerText, SavedAddressesText, AddressText);
export const DiscountApplicationFragmentDoc = join(DiscountApplicationText);
/**
 * Media comes in by way of Product. Variant is listed for the item itself and serves the variants
 * of that product too.
 */
export const CartItemFragmentDoc = join(CartItemText, DiscountApplicationText, VariantText, MetafieldText, ImageText, ProductText, MediaText);
export const ShippingRateFragmentDoc = join(ShippingRateText);
/**
 * Ten texts that come back in the checkout operations returning a full Cart. Address is there for
 * the shipping address, and ShippingRate for the chosen shipping line.
 */
export const CartFragmentDoc = join(CartText, DiscountApplicationText, CartItemText, VariantText, MetafieldText, ImageText, ProductText, MediaText, AddressText, ShippingRateText);
export const PaymentFragmentDoc = join(PaymentText, AddressText);
/**
 * Variant is left out on purpose of the list: OrderItem writes its variant fields itself, and
 * GraphQL refuses a fragment that is defined but not used.
 */
export const OrderItemFragmentDoc = join(OrderItemText, DiscountApplicationText, MetafieldText, ImageText);
export const FulfillmentFragmentDoc = join(FulfillmentText, DiscountApplicationText);
/**
 * Fulfillment and OrderItem both spread DiscountApplication, as does Order itself, and one
 * definition serves the three.
 */
export const OrderFragmentDoc = join(OrderText, DiscountApplicationText, OrderItemText, MetafieldText, ImageText, AddressText, FulfillmentText);
export const CategoryFragmentDoc = join(CategoryText, MetafieldText, ImageText);
export const BasicVariantFragmentDoc = join(BasicVariantText);
export const BasicProductFragmentDoc = join(BasicProductText, ImageText, MetafieldText, BasicVariantText);
/**
 * Category and BasicProduct share the Metafield and Image texts.
 */
export const ProductIndexFragmentDoc = join(ProductIndexText, CategoryText, MetafieldText, ImageText, BasicProductText, BasicVariantText);

/**
 * The operation is given first because the client finds its name with a pattern tied to the start
 * of the text: here it sends cartApiAttributesUpdate as operationName. Refusals come back in
 * userErrors within data, which the client does not treat as an error, so callers have to look
 * there themselves. The image sizes may be left out, while the flags are Boolean! and must be
 * sent.
 */
export const CartApiAttributesUpdateDocument = join("mutation cartApiAttributesUpdate($attributes:[AttributeInput!]!$cartId:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!$includeCustomerTags:Boolean!$includeSellingPlans:Boolean!){cartAttributesUpdate(attributes:$attributes cartId:$cartId){cart{...CartApiObject}userErrors{code field message}}}", CartApiObjectText, CartApiLineText, VariantText, MetafieldText, ImageText, ProductText, MediaText, SellingPlanAllocationText, SellingPlanText, CustomerText, SavedAddressesText, AddressText);
/**
 * Returns the full cart after the buyer has changed. setCartUserToken calls the same mutation of
 * the shop but asks for the id alone.
 */
export const CartApiBuyerIdentityUpdateDocument = join("mutation cartApiBuyerIdentityUpdate($buyerIdentity:CartBuyerIdentityInput!$cartId:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!$includeCustomerTags:Boolean!$includeSellingPlans:Boolean!){cartBuyerIdentityUpdate(buyerIdentity:$buyerIdentity cartId:$cartId){cart{...CartApiObject}userErrors{code field message}}}", CartApiObjectText, CartApiLineText, VariantText, MetafieldText, ImageText, ProductText, MediaText, SellingPlanAllocationText, SellingPlanText, CustomerText, SavedAddressesText, AddressText);
/**
 * Takes a list of codes, not a single one. To add a code to those already there, read them with
 * getCartApiDiscountCodes first.
 */
export const CartApiDiscountCodesUpdateDocument = join("mutation cartApiDiscountCodesUpdate($discountCodes:[String!]$cartId:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!$includeCustomerTags:Boolean!$includeSellingPlans:Boolean!){cartDiscountCodesUpdate(discountCodes:$discountCodes cartId:$cartId){cart{...CartApiObject}userErrors{code field message}}}", CartApiObjectText, CartApiLineText, VariantText, MetafieldText, ImageText, ProductText, MediaText, SellingPlanAllocationText, SellingPlanText, CustomerText, SavedAddressesText, AddressText);
/**
 * Takes several lines at once, and the cart in the answer already contains the outcome, so no
 * further read is needed.
 */
export const CartApiLinesAddDocument = join("mutation cartApiLinesAdd($lines:[CartLineInput!]!$cartId:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!$includeCustomerTags:Boolean!$includeSellingPlans:Boolean!){cartLinesAdd(lines:$lines cartId:$cartId){cart{...CartApiObject}userErrors{code field message}}}", CartApiObjectText, CartApiLineText, VariantText, MetafieldText, ImageText, ProductText, MediaText, SellingPlanAllocationText, SellingPlanText, CustomerText, SavedAddressesText, AddressText);
/**
 * The variable is called ids while the argument of the shop is lineIds. These are ids of cart
 * lines, not of variants.
 */
export const CartApiLinesRemoveDocument = join("mutation cartApiLinesRemove($ids:[ID!]!$cartId:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!$includeCustomerTags:Boolean!$includeSellingPlans:Boolean!){cartLinesRemove(lineIds:$ids cartId:$cartId){cart{...CartApiObject}userErrors{code field message}}}", CartApiObjectText, CartApiLineText, VariantText, MetafieldText, ImageText, ProductText, MediaText, SellingPlanAllocationText, SellingPlanText, CustomerText, SavedAddressesText, AddressText);
/**
 * CartLineUpdateInput differs from the CartLineInput of adding, because it has to say which
 * existing line is meant.
 */
export const CartApiLinesUpdateDocument = join("mutation cartApiLinesUpdate($lines:[CartLineUpdateInput!]!$cartId:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!$includeCustomerTags:Boolean!$includeSellingPlans:Boolean!){cartLinesUpdate(lines:$lines cartId:$cartId){cart{...CartApiObject}userErrors{code field message}}}", CartApiObjectText, CartApiLineText, VariantText, MetafieldText, ImageText, ProductText, MediaText, SellingPlanAllocationText, SellingPlanText, CustomerText, SavedAddressesText, AddressText);
/**
 * The note may be null or left out, unlike the cart id.
 */
export const CartApiNoteUpdateDocument = join("mutation cartApiNoteUpdate($note:String$cartId:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!$includeCustomerTags:Boolean!$includeSellingPlans:Boolean!){cartNoteUpdate(note:$note cartId:$cartId){cart{...CartApiObject}userErrors{code field message}}}", CartApiObjectText, CartApiLineText, VariantText, MetafieldText, ImageText, ProductText, MediaText, SellingPlanAllocationText, SellingPlanText, CustomerText, SavedAddressesText, AddressText);
/**
 * Has no cartId, for the shop gives one in the answer. That id is what the other cart operations
 * need, so it has to be kept.
 */
export const CartApiObjectCreateDocument = join("mutation cartApiObjectCreate($input:CartInput!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!$includeCustomerTags:Boolean!$includeSellingPlans:Boolean!){cartCreate(input:$input){cart{...CartApiObject}userErrors{code field message}}}", CartApiObjectText, CartApiLineText, VariantText, MetafieldText, ImageText, ProductText, MediaText, SellingPlanAllocationText, SellingPlanText, CustomerText, SavedAddressesText, AddressText);
/**
 * Asks just for the id and the errors, so it needs neither flags nor fragments. The buyer identity
 * it sends is of the same type as in cartApiBuyerIdentityUpdate.
 */
export const SetCartUserTokenDocument = join("mutation setCartUserToken($buyerIdentity:CartBuyerIdentityInput!$cartId:ID!){cartBuyerIdentityUpdate(buyerIdentity:$buyerIdentity cartId:$cartId){cart{id}userErrors{code field message}}}");
/**
 * Returns the order within the checkout, next to the payment, so it needs the four order flags and
 * the texts of both. The order can be null while the payment is still being worked on, so a caller
 * has to be ready for a payment alone. orderDetailsByCheckoutId can ask for the order later.
 */
export const CheckoutCompleteWithCreditCardV2Document = join("mutation checkoutCompleteWithCreditCardV2($checkoutId:ID!$payment:CreditCardPaymentInputV2!$includeProductTags:Boolean!$includeLineItems:Boolean!$includeProductMetadata:Boolean!$includeVariantMetadata:Boolean!){checkoutCompleteWithCreditCardV2(checkoutId:$checkoutId payment:$payment){checkout{order{...Order}}payment{...Payment}checkoutUserErrors{code field message}}}", OrderText, DiscountApplicationText, OrderItemText, MetafieldText, ImageText, AddressText, FulfillmentText, PaymentText);
/**
 * A queueToken goes in and comes out: when the shop holds back a checkout, the token it returns
 * has to be sent along with the next try. The token may be left out at first. CheckoutErrorCode
 * has codes for a throttled request and for a token that is expired or invalid.
 */
export const CheckoutCreateDocument = join("mutation checkoutCreate($input:CheckoutCreateInput!$queueToken:String$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){checkoutCreate(input:$input queueToken:$queueToken){queueToken checkout{...Cart}checkoutUserErrors{code field message}}}", CartText, DiscountApplicationText, CartItemText, VariantText, MetafieldText, ImageText, ProductText, MediaText, AddressText, ShippingRateText);
/**
 * Ties a checkout to the customer whose token is sent. It returns ids only, so a full cart has to
 * be read separately.
 */
export const CheckoutCustomerAssociateV2Document = join("mutation checkoutCustomerAssociateV2($checkoutId:ID!$customerAccessToken:String!){checkoutCustomerAssociateV2(checkoutId:$checkoutId customerAccessToken:$customerAccessToken){checkout{id}checkoutUserErrors{code field message}customer{id}}}");
/**
 * Needs no customer token, and brings back nothing but errors. An empty list there is the sign of
 * success.
 */
export const CheckoutCustomerDisassociateV2Document = join("mutation checkoutCustomerDisassociateV2($checkoutId:ID!){checkoutCustomerDisassociateV2(checkoutId:$checkoutId){checkoutUserErrors{code field message}}}");
/**
 * Applies one code, where the cart API takes a list. A code that is refused is told in
 * checkoutUserErrors, with codes such as DISCOUNT_NOT_FOUND or DISCOUNT_EXPIRED.
 */
export const CheckoutDiscountCodeApplyV2Document = join("mutation checkoutDiscountCodeApplyV2($discountCode:String!$checkoutId:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){checkoutDiscountCodeApplyV2(discountCode:$discountCode checkoutId:$checkoutId){checkout{...Cart}checkoutUserErrors{code field message}}}", CartText, DiscountApplicationText, CartItemText, VariantText, MetafieldText, ImageText, ProductText, MediaText, AddressText, ShippingRateText);
/**
 * Takes no code, only the checkout, so it cannot be told which discount to remove.
 */
export const CheckoutDiscountCodeRemoveDocument = join("mutation checkoutDiscountCodeRemove($checkoutId:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){checkoutDiscountCodeRemove(checkoutId:$checkoutId){checkout{...Cart}checkoutUserErrors{code field message}}}", CartText, DiscountApplicationText, CartItemText, VariantText, MetafieldText, ImageText, ProductText, MediaText, AddressText, ShippingRateText);
/**
 * The email travels as an argument of its own and not inside an input object, and the updated cart
 * comes back in full.
 */
export const CheckoutEmailUpdateV2Document = join("mutation checkoutEmailUpdateV2($checkoutId:ID!$email:String!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){checkoutEmailUpdateV2(checkoutId:$checkoutId email:$email){checkout{...Cart}checkoutUserErrors{code field message}}}", CartText, DiscountApplicationText, CartItemText, VariantText, MetafieldText, ImageText, ProductText, MediaText, AddressText, ShippingRateText);
/**
 * Takes CheckoutLineItemInput, which belongs to checkouts. The lines of cartApiLinesAdd are of
 * another type and do not fit here.
 */
export const CheckoutLineItemsAddDocument = join("mutation checkoutLineItemsAdd($lineItems:[CheckoutLineItemInput!]!$checkoutId:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){checkoutLineItemsAdd(lineItems:$lineItems checkoutId:$checkoutId){checkout{...Cart}checkoutUserErrors{code field message}}}", CartText, DiscountApplicationText, CartItemText, VariantText, MetafieldText, ImageText, ProductText, MediaText, AddressText, ShippingRateText);
/**
 * lineItemIds are the ids that CartItem asks for, not those of variants.
 */
export const CheckoutLineItemsRemoveDocument = join("mutation checkoutLineItemsRemove($checkoutId:ID!$lineItemIds:[ID!]!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){checkoutLineItemsRemove(checkoutId:$checkoutId lineItemIds:$lineItemIds){checkout{...Cart}checkoutUserErrors{code field message}}}", CartText, DiscountApplicationText, CartItemText, VariantText, MetafieldText, ImageText, ProductText, MediaText, AddressText, ShippingRateText);
/**
 * Several items can be changed in one request, and the totals in the returned cart take the
 * changes into account.
 */
export const CheckoutLineItemsUpdateDocument = join("mutation checkoutLineItemsUpdate($checkoutId:ID!$lineItems:[CheckoutLineItemUpdateInput!]!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){checkoutLineItemsUpdate(checkoutId:$checkoutId lineItems:$lineItems){checkout{...Cart}checkoutUserErrors{code field message}}}", CartText, DiscountApplicationText, CartItemText, VariantText, MetafieldText, ImageText, ProductText, MediaText, AddressText, ShippingRateText);
/**
 * Returns just the id of the checkout. A new address can change taxes and shipping rates, so the
 * cart has to be read again to show them.
 */
export const CheckoutShippingAddressUpdateV2Document = join("mutation checkoutShippingAddressUpdateV2($shippingAddress:MailingAddressInput!$checkoutId:ID!){checkoutShippingAddressUpdateV2(shippingAddress:$shippingAddress checkoutId:$checkoutId){checkout{id}checkoutUserErrors{code field message}}}");
/**
 * The handle has to be one from availableShippingMethods for this same checkout. CheckoutErrorCode
 * knows of a rate that has expired, in which case the rates have to be asked for anew.
 */
export const CheckoutShippingLineUpdateDocument = join("mutation checkoutShippingLineUpdate($checkoutId:ID!$shippingRateHandle:String!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){checkoutShippingLineUpdate(checkoutId:$checkoutId shippingRateHandle:$shippingRateHandle){checkout{...Cart}checkoutUserErrors{code field message}}}", CartText, DiscountApplicationText, CartItemText, VariantText, MetafieldText, ImageText, ProductText, MediaText, AddressText, ShippingRateText);
/**
 * Signs a customer in. expiresAt has to be kept along with the token, since the stored token is
 * accepted only if that date can be parsed. A null token together with customerUserErrors means
 * the shop has refused.
 */
export const CustomerAccessTokenCreateDocument = join("mutation customerAccessTokenCreate($input:CustomerAccessTokenCreateInput!){customerAccessTokenCreate(input:$input){customerAccessToken{accessToken expiresAt}customerUserErrors{code field message}}}");
/**
 * These errors are plain userErrors, without a code, so nothing from CustomerErrorCode can be
 * compared with them.
 */
export const CustomerAccessTokenDeleteDocument = join("mutation customerAccessTokenDelete($customerAccessToken:String!){customerAccessTokenDelete(customerAccessToken:$customerAccessToken){deletedAccessToken deletedCustomerAccessTokenId userErrors{field message}}}");
/**
 * Exchanges a token that still holds for one with a new expiry, and both have to be stored again.
 * As with deleting, the errors have no code.
 */
export const CustomerAccessTokenRenewDocument = join("mutation customerAccessTokenRenew($customerAccessToken:String!){customerAccessTokenRenew(customerAccessToken:$customerAccessToken){userErrors{field message}customerAccessToken{accessToken expiresAt}}}");
/**
 * The saved address comes back with its id, which is what updating, deleting and making it the
 * default need.
 */
export const CustomerAddressCreateDocument = join("mutation customerAddressCreate($customerAccessToken:String!$address:MailingAddressInput!){customerAddressCreate(customerAccessToken:$customerAccessToken address:$address){customerAddress{...Address}customerUserErrors{code field message}}}", AddressText);
/**
 * Needs the token besides the id. The answer repeats the deleted id, so the address can be taken
 * from a list without reading it again.
 */
export const CustomerAddressDeleteDocument = join("mutation customerAddressDelete($id:ID!$customerAccessToken:String!){customerAddressDelete(id:$id customerAccessToken:$customerAccessToken){customerUserErrors{code field message}deletedCustomerAddressId}}");
/**
 * Takes the same MailingAddressInput as creating does, with the id as a separate variable.
 */
export const CustomerAddressUpdateDocument = join("mutation customerAddressUpdate($customerAccessToken:String!$id:ID!$address:MailingAddressInput!){customerAddressUpdate(customerAccessToken:$customerAccessToken id:$id address:$address){customerAddress{...Address}customerUserErrors{code field message}}}", AddressText);
/**
 * Returns the new customer but no token, so signing in takes a customerAccessTokenCreate
 * afterwards. Errors are asked for in two lists, userErrors and customerUserErrors, here without
 * codes, and a caller has to look at both.
 */
export const CustomerCreateDocument = join("mutation customerCreate($input:CustomerCreateInput!$includeCustomerTags:Boolean!){customerCreate(input:$input){userErrors{field message}customer{...Customer}customerUserErrors{field message}}}", CustomerText, SavedAddressesText, AddressText, MetafieldText);
/**
 * The address is named by its id, so it has to be saved before it can become the default.
 */
export const CustomerDefaultAddressUpdateDocument = join("mutation customerDefaultAddressUpdate($customerAccessToken:String!$addressId:ID!){customerDefaultAddressUpdate(customerAccessToken:$customerAccessToken addressId:$addressId){customer{id}customerUserErrors{code field message}}}");
/**
 * Asks for errors alone, as there is nothing else to learn: the shop deals with the customer by
 * email.
 */
export const CustomerRecoverDocument = join("mutation customerRecover($email:String!){customerRecover(email:$email){customerUserErrors{code field message}}}");
/**
 * The answer has room for a token beside the customer. When one comes back it has to replace the
 * stored one, or later requests go out with a token that may no longer hold.
 */
export const CustomerUpdateDocument = join("mutation customerUpdate($customerAccessToken:String!$customer:CustomerUpdateInput!$includeCustomerTags:Boolean!){customerUpdate(customerAccessToken:$customerAccessToken customer:$customer){customer{...Customer}customerAccessToken{accessToken expiresAt}customerUserErrors{code field message}}}", CustomerText, SavedAddressesText, AddressText, MetafieldText);
/**
 * node can return an object of whatever type the id belongs to. If it is no MailingAddress, the
 * fragment does not apply and __typename is all that comes back, so that has to be checked.
 */
export const AddressByIdDocument = join("query addressById($id:ID!){node(id:$id){__typename ...Address}}", AddressText);
/**
 * To walk through the collections, send the cursor of the last edge as after, and stop when
 * hasNextPage is false.
 */
export const AllCategoriesDocument = join("query allCategories($after:String$first:Int){collections(after:$after first:$first){pageInfo{hasNextPage}edges{cursor node{...Category}}}}", CategoryText, MetafieldText, ImageText);
/**
 * Reads the same CartApiObject that the mutations return, so one mapping can serve both. cart is
 * null when the shop has none with this id.
 */
export const CartApiObjectByIdDocument = join("query cartApiObjectById($id:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!$includeCustomerTags:Boolean!$includeSellingPlans:Boolean!){cart(id:$id){...CartApiObject}}", CartApiObjectText, CartApiLineText, VariantText, MetafieldText, ImageText, ProductText, MediaText, SellingPlanAllocationText, SellingPlanText, CustomerText, SavedAddressesText, AddressText);
/**
 * A small read that needs no flags, meant for cases where the codes matter and the rest of the
 * cart does not.
 */
export const GetCartApiDiscountCodesDocument = join("query getCartApiDiscountCodes($id:ID!){cart(id:$id){discountCodes{code}}}");
/**
 * Looks a category up by id through node, so __typename has to be checked before the fields are
 * used. A null node means there is none.
 */
export const CategoryDocument = join("query category($id:ID!){node(id:$id){__typename ...Category}}", CategoryText, MetafieldText, ImageText);
/**
 * Asks for __typename as well, though the type is certain here, which gives the answer the same
 * shape as that of category.
 */
export const CategoryByHandleDocument = join("query categoryByHandle($handle:String!){collectionByHandle(handle:$handle){__typename ...Category}}", CategoryText, MetafieldText, ImageText);
/**
 * Shipping rates are worked out by the shop in the background, and ready tells whether they are
 * there. A caller has to ask again until it is true; with poll, the reading function has to return
 * undefined in the meantime. An empty list that is ready means there are no rates.
 */
export const AvailableShippingMethodsDocument = join("query availableShippingMethods($id:ID!){node(id:$id){__typename ...on Checkout{availableShippingRates{ready shippingRates{...ShippingRate}}}}}", ShippingRateText);
/**
 * Reads a checkout by id. A node of another type brings __typename alone, since Cart is defined on
 * Checkout.
 */
export const CartByIdDocument = join("query cartById($id:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){node(id:$id){__typename ...Cart}}", CartText, DiscountApplicationText, CartItemText, VariantText, MetafieldText, ImageText, ProductText, MediaText, AddressText, ShippingRateText);
/**
 * Finds the checkout that the customer left unfinished, on whichever device that was. Both
 * customer and lastIncompleteCheckout can be null: the first for a token that does not hold, the
 * second when nothing was left.
 */
export const CustomerCartDocument = join("query customerCart($customerAccessToken:String!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){customer(customerAccessToken:$customerAccessToken){lastIncompleteCheckout{...Cart}}}", CartText, DiscountApplicationText, CartItemText, VariantText, MetafieldText, ImageText, ProductText, MediaText, AddressText, ShippingRateText);
/**
 * Brings the id of the same checkout without its contents, and so needs none of the flags.
 */
export const CustomerCartIdDocument = join("query customerCartId($customerAccessToken:String!){customer(customerAccessToken:$customerAccessToken){lastIncompleteCheckout{id}}}");
/**
 * Leads from a checkout to the order made of it. order is null as long as the checkout has not
 * been completed, so null does not mean that the checkout is unknown.
 */
export const OrderDetailsByCheckoutIdDocument = join("query orderDetailsByCheckoutId($checkoutId:ID!$includeProductTags:Boolean!$includeLineItems:Boolean!$includeProductMetadata:Boolean!$includeVariantMetadata:Boolean!){node(id:$checkoutId){__typename ...on Checkout{order{...Order}}}}", OrderText, DiscountApplicationText, OrderItemText, MetafieldText, ImageText, AddressText, FulfillmentText);
/**
 * Reads the customer by token, not by id. A token that no longer holds gives a null customer
 * inside data, which the client lets through.
 */
export const CustomerDocument = join("query customer($customerAccessToken:String!$includeCustomerTags:Boolean!){customer(customerAccessToken:$customerAccessToken){...Customer}}", CustomerText, SavedAddressesText, AddressText, MetafieldText);
/**
 * Pages through the orders like allCategories does, with the last cursor sent as after. The order
 * flags are separate variables, so a list can leave out the line items that a single order needs.
 */
export const CustomerOrderHistoryDocument = join("query customerOrderHistory($customerAccessToken:String!$after:String$first:Int$includeProductTags:Boolean!$includeLineItems:Boolean!$includeProductMetadata:Boolean!$includeVariantMetadata:Boolean!){customer(customerAccessToken:$customerAccessToken){firstName lastName orders(after:$after first:$first){pageInfo{hasNextPage}edges{cursor node{...Order}}}}}", OrderText, DiscountApplicationText, OrderItemText, MetafieldText, ImageText, AddressText, FulfillmentText);
/**
 * nodes answers in the order of the ids and has null where the shop knows of nothing, so empty
 * places have to be dropped before mapping: basicProduct throws on null.
 */
export const ProductsByIdsDocument = join("query productsByIds($ids:[ID!]!$includeInventory:Boolean!$includeProductTags:Boolean!$includeProductOptions:Boolean!$includeProductMetadata:Boolean!$includeProductVariants:Boolean!){nodes(ids:$ids){__typename ...BasicProduct}}", BasicProductText, ImageText, MetafieldText, BasicVariantText);
/**
 * Uses the same four flags as the other order queries. orderFlagsOf sets three of them to true and
 * leaves the tags to the scopes of the token.
 */
export const OrderDetailsByIdDocument = join("query orderDetailsById($id:ID!$includeProductTags:Boolean!$includeLineItems:Boolean!$includeProductMetadata:Boolean!$includeVariantMetadata:Boolean!){node(id:$id){__typename ...Order}}", OrderText, DiscountApplicationText, OrderItemText, MetafieldText, ImageText, AddressText, FulfillmentText);
/**
 * Has no variables, so its name is followed by a brace at once. The client's pattern stops there
 * and still finds paymentSettings.
 */
export const PaymentSettingsDocument = join("query paymentSettings{shop{paymentSettings{cardVaultUrl acceptedCardBrands shopifyPaymentsAccountId supportedDigitalWallets currencyCode enabledPresentmentCurrencies countryCode}}}");
/**
 * Takes the flags of flagsOf, not those of listings, because the full Product has its options and
 * variants in any case.
 */
export const ProductDocument = join("query product($id:ID!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){node(id:$id){__typename ...Product}}", ProductText, ImageText, MediaText, MetafieldText, VariantText);
/**
 * Differs from product in how it finds the product. For an unknown handle the answer is null, and
 * the mapping function product turns that into a ShopifyAPIError.
 */
export const ProductByHandleDocument = join("query productByHandle($handle:String!$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){productByHandle(handle:$handle){__typename ...Product}}", ProductText, ImageText, MediaText, MetafieldText, VariantText);
/**
 * Both id and handle may be left out as far as the types go, but one of them has to be given to
 * find a collection. sortKey is a ProductCollectionSortKeys here, which is not interchangeable
 * with the ProductSortKeys of products and search.
 */
export const ProductIndexDocument = join("query productIndex($id:ID$handle:String$after:String$before:String$first:Int$last:Int$reverse:Boolean$sortKey:ProductCollectionSortKeys$includeInventory:Boolean!$includeProductTags:Boolean!$includeProductOptions:Boolean!$includeProductMetadata:Boolean!$includeProductVariants:Boolean!){collection(id:$id handle:$handle){__typename ...ProductIndex}}", ProductIndexText, CategoryText, MetafieldText, ImageText, BasicProductText, BasicVariantText);
/**
 * Lists products across collections, so there is no Category around them. hasPreviousPage is asked
 * for too, since before and last allow paging backwards.
 */
export const ProductsDocument = join("query products($after:String$before:String$first:Int$last:Int$reverse:Boolean$sortKey:ProductSortKeys$includeInventory:Boolean!$includeProductTags:Boolean!$includeProductOptions:Boolean!$includeProductMetadata:Boolean!$includeProductVariants:Boolean!){products(after:$after before:$before first:$first last:$last reverse:$reverse sortKey:$sortKey){pageInfo{hasNextPage hasPreviousPage}edges{cursor node{...BasicProduct}}}}", BasicProductText, ImageText, MetafieldText, BasicVariantText);
/**
 * Reads the addresses without the rest of the customer, and so does without includeCustomerTags.
 */
export const SavedAddressesDocument = join("query savedAddresses($customerAccessToken:String!){customer(customerAccessToken:$customerAccessToken){...SavedAddresses}}", SavedAddressesText, AddressText);
/**
 * Asks for the full Product, so it takes the image sizes and flagsOf, not the listing flags that
 * products needs. The search method in the mixin reaches this document through the sdk, with a
 * limit of 20 unless the query has its own.
 */
export const SearchDocument = join("query search($after:String$before:String$first:Int$last:Int$reverse:Boolean$sortKey:ProductSortKeys$query:String$imageMaxHeight:Int$imageMaxWidth:Int$includeInventory:Boolean!$includeStoreAvailability:Boolean!$includeProductTags:Boolean!){products(after:$after before:$before first:$first last:$last reverse:$reverse sortKey:$sortKey query:$query){pageInfo{hasNextPage hasPreviousPage}edges{cursor node{...Product}}}}", ProductText, ImageText, MediaText, MetafieldText, VariantText);

/**
 * Each of these objects holds the exact strings the shop uses under names easier to write. as
 * const keeps the strings as literal types, so that a misspelt one is caught while compiling.
 */
export const ArticleSortKeys = {
  Author: 'AUTHOR',
  BlogTitle: 'BLOG_TITLE',
  Id: 'ID',
  PublishedAt: 'PUBLISHED_AT',
  Relevance: 'RELEVANCE',
  Title: 'TITLE',
  UpdatedAt: 'UPDATED_AT',
} as const;
export const BlogSortKeys = {
  Handle: 'HANDLE',
  Id: 'ID',
  Relevance: 'RELEVANCE',
  Title: 'TITLE',
} as const;
/**
 * Goes with acceptedCardBrands in paymentSettings.
 */
export const CardBrand = {
  AmericanExpress: 'AMERICAN_EXPRESS',
  DinersClub: 'DINERS_CLUB',
  Discover: 'DISCOVER',
  Jcb: 'JCB',
  Mastercard: 'MASTERCARD',
  Visa: 'VISA',
} as const;
/**
 * Codes for the userErrors of cart API mutations. INVALID and LESS_THAN also occur for checkouts,
 * but a lack of stock, for one, has a code there and none here.
 */
export const CartErrorCode = {
  Invalid: 'INVALID',
  InvalidMerchandiseLine: 'INVALID_MERCHANDISE_LINE',
  LessThan: 'LESS_THAN',
  MissingDiscountCode: 'MISSING_DISCOUNT_CODE',
  MissingNote: 'MISSING_NOTE',
} as const;
/**
 * Codes for checkoutUserErrors. They cover discounts, gift cards, addresses, stock and the queue,
 * so one mutation can be refused for reasons of quite different kinds, and a handler needs a
 * fallback for codes it does not treat.
 */
export const CheckoutErrorCode = {
  AlreadyCompleted: 'ALREADY_COMPLETED',
  BadDomain: 'BAD_DOMAIN',
  Blank: 'BLANK',
  CartDoesNotMeetDiscountRequirementsNotice: 'CART_DOES_NOT_MEET_DISCOUNT_REQUIREMENTS_NOTICE',
  CustomerAlreadyUsedOncePerCustomerDiscountNotice: 'CUSTOMER_ALREADY_USED_ONCE_PER_CUSTOMER_DISCOUNT_NOTICE',
  DiscountAlreadyApplied: 'DISCOUNT_ALREADY_APPLIED',
  DiscountDisabled: 'DISCOUNT_DISABLED',
  DiscountExpired: 'DISCOUNT_EXPIRED',
  DiscountLimitReached: 'DISCOUNT_LIMIT_REACHED',
  DiscountNotFound: 'DISCOUNT_NOT_FOUND',
  Empty: 'EMPTY',
  ExpiredQueueToken: 'EXPIRED_QUEUE_TOKEN',
  GiftCardAlreadyApplied: 'GIFT_CARD_ALREADY_APPLIED',
  GiftCardCodeInvalid: 'GIFT_CARD_CODE_INVALID',
  GiftCardCurrencyMismatch: 'GIFT_CARD_CURRENCY_MISMATCH',
  GiftCardDepleted: 'GIFT_CARD_DEPLETED',
  GiftCardDisabled: 'GIFT_CARD_DISABLED',
  GiftCardExpired: 'GIFT_CARD_EXPIRED',
  GiftCardNotFound: 'GIFT_CARD_NOT_FOUND',
  GiftCardUnusable: 'GIFT_CARD_UNUSABLE',
  GreaterThanOrEqualTo: 'GREATER_THAN_OR_EQUAL_TO',
  Invalid: 'INVALID',
  InvalidCountryAndCurrency: 'INVALID_COUNTRY_AND_CURRENCY',
  InvalidForCountry: 'INVALID_FOR_COUNTRY',
  InvalidForCountryAndProvince: 'INVALID_FOR_COUNTRY_AND_PROVINCE',
  InvalidProvinceInCountry: 'INVALID_PROVINCE_IN_COUNTRY',
  InvalidQueueToken: 'INVALID_QUEUE_TOKEN',
  InvalidRegionInCountry: 'INVALID_REGION_IN_COUNTRY',
  InvalidStateInCountry: 'INVALID_STATE_IN_COUNTRY',
  LessThan: 'LESS_THAN',
  LessThanOrEqualTo: 'LESS_THAN_OR_EQUAL_TO',
  LineItemNotFound: 'LINE_ITEM_NOT_FOUND',
  Locked: 'LOCKED',
  MissingPaymentInput: 'MISSING_PAYMENT_INPUT',
  NotEnoughInStock: 'NOT_ENOUGH_IN_STOCK',
  NotSupported: 'NOT_SUPPORTED',
  Present: 'PRESENT',
  ShippingRateExpired: 'SHIPPING_RATE_EXPIRED',
  ThrottledDuringCheckout: 'THROTTLED_DURING_CHECKOUT',
  TooLong: 'TOO_LONG',
  TotalPriceMismatch: 'TOTAL_PRICE_MISMATCH',
  UnableToApply: 'UNABLE_TO_APPLY',
} as const;
/**
 * Sorts collections themselves. The products within a collection have their own
 * ProductCollectionSortKeys.
 */
export const CollectionSortKeys = {
  Id: 'ID',
  Relevance: 'RELEVANCE',
  Title: 'TITLE',
  UpdatedAt: 'UPDATED_AT',
} as const;
/**
 * The names have a small second letter, so a code from an address is found among the values and
 * not the names: CountryCode.Us is 'US', but there is no CountryCode.US.
 */
export const CountryCode = {
  Ac: 'AC',
  Ad: 'AD',
  Ae: 'AE',
  Af: 'AF',
  Ag: 'AG',
  Ai: 'AI',
  Al: 'AL',
  Am: 'AM',
  An: 'AN',
  Ao: 'AO',
  Ar: 'AR',
  At: 'AT',
  Au: 'AU',
  Aw: 'AW',
  Ax: 'AX',
  Az: 'AZ',
  Ba: 'BA',
  Bb: 'BB',
  Bd: 'BD',
  Be: 'BE',
  Bf: 'BF',
  Bg: 'BG',
  Bh: 'BH',
  Bi: 'BI',
  Bj: 'BJ',
  Bl: 'BL',
  Bm: 'BM',
  Bn: 'BN',
  Bo: 'BO',
  Bq: 'BQ',
  Br: 'BR',
  Bs: 'BS',
  Bt: 'BT',
  Bv: 'BV',
  Bw: 'BW',
  By: 'BY',
  Bz: 'BZ',
  Ca: 'CA',
  Cc: 'CC',
  Cd: 'CD',
  Cf: 'CF',
  Cg: 'CG',
  Ch: 'CH',
  Ci: 'CI',
  Ck: 'CK',
  Cl: 'CL',
  Cm: 'CM',
  Cn: 'CN',
  Co: 'CO',
  Cr: 'CR',
  Cu: 'CU',
  Cv: 'CV',
  Cw: 'CW',
  Cx: 'CX',
  Cy: 'CY',
  Cz: 'CZ',
  De: 'DE',
  Dj: 'DJ',
  Dk: 'DK',
  Dm: 'DM',
  Do: 'DO',
  Dz: 'DZ',
  Ec: 'EC',
  Ee: 'EE',
  Eg: 'EG',
  Eh: 'EH',
  Er: 'ER',
  Es: 'ES',
  Et: 'ET',
  Fi: 'FI',
  Fj: 'FJ',
  Fk: 'FK',
  Fo: 'FO',
  Fr: 'FR',
  Ga: 'GA',
  Gb: 'GB',
  Gd: 'GD',
  Ge: 'GE',
  Gf: 'GF',
  Gg: 'GG',
  Gh: 'GH',
  Gi: 'GI',
  Gl: 'GL',
  Gm: 'GM',
  Gn: 'GN',
  Gp: 'GP',
  Gq: 'GQ',
  Gr: 'GR',
  Gs: 'GS',
  Gt: 'GT',
  Gw: 'GW',
  Gy: 'GY',
  Hk: 'HK',
  Hm: 'HM',
  Hn: 'HN',
  Hr: 'HR',
  Ht: 'HT',
  Hu: 'HU',
  Id: 'ID',
  Ie: 'IE',
  Il: 'IL',
  Im: 'IM',
  In: 'IN',
  Io: 'IO',
  Iq: 'IQ',
  Ir: 'IR',
  Is: 'IS',
  It: 'IT',
  Je: 'JE',
  Jm: 'JM',
  Jo: 'JO',
  Jp: 'JP',
  Ke: 'KE',
  Kg: 'KG',
  Kh: 'KH',
  Ki: 'KI',
  Km: 'KM',
  Kn: 'KN',
  Kp: 'KP',
  Kr: 'KR',
  Kw: 'KW',
  Ky: 'KY',
  Kz: 'KZ',
  La: 'LA',
  Lb: 'LB',
  Lc: 'LC',
  Li: 'LI',
  Lk: 'LK',
  Lr: 'LR',
  Ls: 'LS',
  Lt: 'LT',
  Lu: 'LU',
  Lv: 'LV',
  Ly: 'LY',
  Ma: 'MA',
  Mc: 'MC',
  Md: 'MD',
  Me: 'ME',
  Mf: 'MF',
  Mg: 'MG',
  Mk: 'MK',
  Ml: 'ML',
  Mm: 'MM',
  Mn: 'MN',
  Mo: 'MO',
  Mq: 'MQ',
  Mr: 'MR',
  Ms: 'MS',
  Mt: 'MT',
  Mu: 'MU',
  Mv: 'MV',
  Mw: 'MW',
  Mx: 'MX',
  My: 'MY',
  Mz: 'MZ',
  Na: 'NA',
  Nc: 'NC',
  Ne: 'NE',
  Nf: 'NF',
  Ng: 'NG',
  Ni: 'NI',
  Nl: 'NL',
  No: 'NO',
  Np: 'NP',
  Nr: 'NR',
  Nu: 'NU',
  Nz: 'NZ',
  Om: 'OM',
  Pa: 'PA',
  Pe: 'PE',
  Pf: 'PF',
  Pg: 'PG',
  Ph: 'PH',
  Pk: 'PK',
  Pl: 'PL',
  Pm: 'PM',
  Pn: 'PN',
  Ps: 'PS',
  Pt: 'PT',
  Py: 'PY',
  Qa: 'QA',
  Re: 'RE',
  Ro: 'RO',
  Rs: 'RS',
  Ru: 'RU',
  Rw: 'RW',
  Sa: 'SA',
  Sb: 'SB',
  Sc: 'SC',
  Sd: 'SD',
  Se: 'SE',
  Sg: 'SG',
  Sh: 'SH',
  Si: 'SI',
  Sj: 'SJ',
  Sk: 'SK',
  Sl: 'SL',
  Sm: 'SM',
  Sn: 'SN',
  So: 'SO',
  Sr: 'SR',
  Ss: 'SS',
  St: 'ST',
  Sv: 'SV',
  Sx: 'SX',
  Sy: 'SY',
  Sz: 'SZ',
  Ta: 'TA',
  Tc: 'TC',
  Td: 'TD',
  Tf: 'TF',
  Tg: 'TG',
  Th: 'TH',
  Tj: 'TJ',
  Tk: 'TK',
  Tl: 'TL',
  Tm: 'TM',
  Tn: 'TN',
  To: 'TO',
  Tr: 'TR',
  Tt: 'TT',
  Tv: 'TV',
  Tw: 'TW',
  Tz: 'TZ',
  Ua: 'UA',
  Ug: 'UG',
  Um: 'UM',
  Us: 'US',
  Uy: 'UY',
  Uz: 'UZ',
  Va: 'VA',
  Vc: 'VC',
  Ve: 'VE',
  Vg: 'VG',
  Vn: 'VN',
  Vu: 'VU',
  Wf: 'WF',
  Ws: 'WS',
  Xk: 'XK',
  Ye: 'YE',
  Yt: 'YT',
  Za: 'ZA',
  Zm: 'ZM',
  Zw: 'ZW',
  Zz: 'ZZ',
} as const;
export const CropRegion = {
  Bottom: 'BOTTOM',
  Center: 'CENTER',
  Left: 'LEFT',
  Right: 'RIGHT',
  Top: 'TOP',
} as const;
/**
 * Some names read like ordinary words but are currencies: All, Top and Try are the codes ALL, TOP
 * and TRY. Byn and Byr are separate codes, as are Vef and Ves, and validateOriginalPrice gives
 * nothing for two prices whose codes differ.
 */
export const CurrencyCode = {
  Aed: 'AED',
  Afn: 'AFN',
  All: 'ALL',
  Amd: 'AMD',
  Ang: 'ANG',
  Aoa: 'AOA',
  Ars: 'ARS',
  Aud: 'AUD',
  Awg: 'AWG',
  Azn: 'AZN',
  Bam: 'BAM',
  Bbd: 'BBD',
  Bdt: 'BDT',
  Bgn: 'BGN',
  Bhd: 'BHD',
  Bif: 'BIF',
  Bmd: 'BMD',
  Bnd: 'BND',
  Bob: 'BOB',
  Brl: 'BRL',
  Bsd: 'BSD',
  Btn: 'BTN',
  Bwp: 'BWP',
  Byn: 'BYN',
  Byr: 'BYR',
  Bzd: 'BZD',
  Cad: 'CAD',
  Cdf: 'CDF',
  Chf: 'CHF',
  Clp: 'CLP',
  Cny: 'CNY',
  Cop: 'COP',
  Crc: 'CRC',
  Cve: 'CVE',
  Czk: 'CZK',
  Djf: 'DJF',
  Dkk: 'DKK',
  Dop: 'DOP',
  Dzd: 'DZD',
  Egp: 'EGP',
  Ern: 'ERN',
  Etb: 'ETB',
  Eur: 'EUR',
  Fjd: 'FJD',
  Fkp: 'FKP',
  Gbp: 'GBP',
  Gel: 'GEL',
  Ghs: 'GHS',
  Gip: 'GIP',
  Gmd: 'GMD',
  Gnf: 'GNF',
  Gtq: 'GTQ',
  Gyd: 'GYD',
  Hkd: 'HKD',
  Hnl: 'HNL',
  Hrk: 'HRK',
  Htg: 'HTG',
  Huf: 'HUF',
  Idr: 'IDR',
  Ils: 'ILS',
  Inr: 'INR',
  Iqd: 'IQD',
  Irr: 'IRR',
  Isk: 'ISK',
  Jep: 'JEP',
  Jmd: 'JMD',
  Jod: 'JOD',
  Jpy: 'JPY',
  Kes: 'KES',
  Kgs: 'KGS',
  Khr: 'KHR',
  Kid: 'KID',
  Kmf: 'KMF',
  Krw: 'KRW',
  Kwd: 'KWD',
  Kyd: 'KYD',
  Kzt: 'KZT',
  Lak: 'LAK',
  Lbp: 'LBP',
  Lkr: 'LKR',
  Lrd: 'LRD',
  Lsl: 'LSL',
  Ltl: 'LTL',
  Lvl: 'LVL',
  Lyd: 'LYD',
  Mad: 'MAD',
  Mdl: 'MDL',
  Mga: 'MGA',
  Mkd: 'MKD',
  Mmk: 'MMK',
  Mnt: 'MNT',
  Mop: 'MOP',
  Mru: 'MRU',
  Mur: 'MUR',
  Mvr: 'MVR',
  Mwk: 'MWK',
  Mxn: 'MXN',
  Myr: 'MYR',
  Mzn: 'MZN',
  Nad: 'NAD',
  Ngn: 'NGN',
  Nio: 'NIO',
  Nok: 'NOK',
  Npr: 'NPR',
  Nzd: 'NZD',
  Omr: 'OMR',
  Pab: 'PAB',
  Pen: 'PEN',
  Pgk: 'PGK',
  Php: 'PHP',
  Pkr: 'PKR',
  Pln: 'PLN',
  Pyg: 'PYG',
  Qar: 'QAR',
  Ron: 'RON',
  Rsd: 'RSD',
  Rub: 'RUB',
  Rwf: 'RWF',
  Sar: 'SAR',
  Sbd: 'SBD',
  Scr: 'SCR',
  Sdg: 'SDG',
  Sek: 'SEK',
  Sgd: 'SGD',
  Shp: 'SHP',
  Sll: 'SLL',
  Sos: 'SOS',
  Srd: 'SRD',
  Ssp: 'SSP',
  Std: 'STD',
  Syp: 'SYP',
  Szl: 'SZL',
  Thb: 'THB',
  Tjs: 'TJS',
  Tmt: 'TMT',
  Tnd: 'TND',
  Top: 'TOP',
  Try: 'TRY',
  Ttd: 'TTD',
  Twd: 'TWD',
  Tzs: 'TZS',
  Uah: 'UAH',
  Ugx: 'UGX',
  Usd: 'USD',
  Uyu: 'UYU',
  Uzs: 'UZS',
  Vef: 'VEF',
  Ves: 'VES',
  Vnd: 'VND',
  Vuv: 'VUV',
  Wst: 'WST',
  Xaf: 'XAF',
  Xcd: 'XCD',
  Xof: 'XOF',
  Xpf: 'XPF',
  Xxx: 'XXX',
  Yer: 'YER',
  Zar: 'ZAR',
  Zmw: 'ZMW',
} as const;
/**
 * Codes for customerUserErrors. They can be compared only where an operation asks for code, which
 * customerCreate does not: it brings field and message.
 */
export const CustomerErrorCode = {
  AlreadyEnabled: 'ALREADY_ENABLED',
  BadDomain: 'BAD_DOMAIN',
  Blank: 'BLANK',
  ContainsHtmlTags: 'CONTAINS_HTML_TAGS',
  ContainsUrl: 'CONTAINS_URL',
  CustomerDisabled: 'CUSTOMER_DISABLED',
  Invalid: 'INVALID',
  InvalidMultipassRequest: 'INVALID_MULTIPASS_REQUEST',
  NotFound: 'NOT_FOUND',
  PasswordStartsOrEndsWithWhitespace: 'PASSWORD_STARTS_OR_ENDS_WITH_WHITESPACE',
  Taken: 'TAKEN',
  TokenInvalid: 'TOKEN_INVALID',
  TooLong: 'TOO_LONG',
  TooShort: 'TOO_SHORT',
  UnidentifiedCustomer: 'UNIDENTIFIED_CUSTOMER',
} as const;
/**
 * Matches supportedDigitalWallets in paymentSettings. ANDROID_PAY and GOOGLE_PAY are separate
 * values, so a check for one does not find the other.
 */
export const DigitalWallet = {
  AndroidPay: 'ANDROID_PAY',
  ApplePay: 'APPLE_PAY',
  GooglePay: 'GOOGLE_PAY',
  ShopifyPay: 'SHOPIFY_PAY',
} as const;
/**
 * Values of allocationMethod in DiscountApplication, which says how a discount is spread over what
 * it applies to.
 */
export const DiscountApplicationAllocationMethod = {
  Across: 'ACROSS',
  Each: 'EACH',
  One: 'ONE',
} as const;
/**
 * Values of targetSelection, which says which lines a discount is for. It has to be read together
 * with targetType.
 */
export const DiscountApplicationTargetSelection = {
  All: 'ALL',
  Entitled: 'ENTITLED',
  Explicit: 'EXPLICIT',
} as const;
/**
 * Tells discounts on goods from those on shipping. The discountApplications of a checkout or an
 * order can hold both kinds, so adding them up for the goods alone needs this check.
 */
export const DiscountApplicationTargetType = {
  LineItem: 'LINE_ITEM',
  ShippingLine: 'SHIPPING_LINE',
} as const;
export const ImageContentType = {
  Jpg: 'JPG',
  Png: 'PNG',
  Webp: 'WEBP',
} as const;
export const LocationSortKeys = {
  City: 'CITY',
  Distance: 'DISTANCE',
  Id: 'ID',
  Name: 'NAME',
} as const;
/**
 * These are not the names in __typename: a picture is IMAGE here and MediaImage there. Model_3D
 * keeps its underscore, unlike the type Model3d.
 */
export const MediaContentType = {
  ExternalVideo: 'EXTERNAL_VIDEO',
  Image: 'IMAGE',
  Model_3D: 'MODEL_3D',
  Video: 'VIDEO',
} as const;
/**
 * Values of host for an ExternalVideo. Videos kept by the shop come as Video, with sources and no
 * host.
 */
export const MediaHost = {
  Vimeo: 'VIMEO',
  Youtube: 'YOUTUBE',
} as const;
export const MetafieldValueType = {
  Boolean: 'BOOLEAN',
  Integer: 'INTEGER',
  JsonString: 'JSON_STRING',
  String: 'STRING',
} as const;
export const OrderCancelReason = {
  Customer: 'CUSTOMER',
  Declined: 'DECLINED',
  Fraud: 'FRAUD',
  Inventory: 'INVENTORY',
  Other: 'OTHER',
} as const;
/**
 * Values of financialStatus on an order. It moves independently of fulfillmentStatus, so an order
 * can be PAID and still UNFULFILLED.
 */
export const OrderFinancialStatus = {
  Authorized: 'AUTHORIZED',
  Paid: 'PAID',
  PartiallyPaid: 'PARTIALLY_PAID',
  PartiallyRefunded: 'PARTIALLY_REFUNDED',
  Pending: 'PENDING',
  Refunded: 'REFUNDED',
  Voided: 'VOIDED',
} as const;
/**
 * Values of fulfillmentStatus. PARTIALLY_FULFILLED means that some items are still to come, so it
 * should not be taken for FULFILLED.
 */
export const OrderFulfillmentStatus = {
  Fulfilled: 'FULFILLED',
  InProgress: 'IN_PROGRESS',
  OnHold: 'ON_HOLD',
  Open: 'OPEN',
  PartiallyFulfilled: 'PARTIALLY_FULFILLED',
  PendingFulfillment: 'PENDING_FULFILLMENT',
  Restocked: 'RESTOCKED',
  Scheduled: 'SCHEDULED',
  Unfulfilled: 'UNFULFILLED',
} as const;
export const OrderSortKeys = {
  Id: 'ID',
  ProcessedAt: 'PROCESSED_AT',
  Relevance: 'RELEVANCE',
  TotalPrice: 'TOTAL_PRICE',
} as const;
export const PageSortKeys = {
  Id: 'ID',
  Relevance: 'RELEVANCE',
  Title: 'TITLE',
  UpdatedAt: 'UPDATED_AT',
} as const;
export const PaymentTokenType = {
  ApplePay: 'APPLE_PAY',
  GooglePay: 'GOOGLE_PAY',
  ShopifyPay: 'SHOPIFY_PAY',
  StripeVaultToken: 'STRIPE_VAULT_TOKEN',
  Vault: 'VAULT',
} as const;
export const ProductImageSortKeys = {
  CreatedAt: 'CREATED_AT',
  Id: 'ID',
  Position: 'POSITION',
  Relevance: 'RELEVANCE',
} as const;
export const ProductMediaSortKeys = {
  Id: 'ID',
  Position: 'POSITION',
  Relevance: 'RELEVANCE',
} as const;
export const ProductVariantSortKeys = {
  Id: 'ID',
  Position: 'POSITION',
  Relevance: 'RELEVANCE',
  Sku: 'SKU',
  Title: 'TITLE',
} as const;
/**
 * Values of kind in the transaction of a payment. An AUTHORIZATION only reserves the money, and a
 * CAPTURE takes it, while a SALE does both at once.
 */
export const TransactionKind = {
  Authorization: 'AUTHORIZATION',
  Capture: 'CAPTURE',
  Change: 'CHANGE',
  EmvAuthorization: 'EMV_AUTHORIZATION',
  Sale: 'SALE',
} as const;
/**
 * Values of statusV2. PENDING is neither success nor failure, so a check for SUCCESS alone would
 * take a payment in progress for a failed one.
 */
export const TransactionStatus = {
  Error: 'ERROR',
  Failure: 'FAILURE',
  Pending: 'PENDING',
  Success: 'SUCCESS',
} as const;
/**
 * Values of measuredType in unitPriceMeasurement. It tells which of the units below can occur
 * together.
 */
export const UnitPriceMeasurementMeasuredType = {
  Area: 'AREA',
  Length: 'LENGTH',
  Volume: 'VOLUME',
  Weight: 'WEIGHT',
} as const;
/**
 * Used for both quantityUnit and referenceUnit, which may differ: a bottle of 750 ML can be priced
 * per 1 L. Amounts have to be brought to one unit before they are compared.
 */
export const UnitPriceMeasurementMeasuredUnit = {
  Cl: 'CL',
  Cm: 'CM',
  G: 'G',
  Kg: 'KG',
  L: 'L',
  M: 'M',
  M2: 'M2',
  M3: 'M3',
  Mg: 'MG',
  Ml: 'ML',
  Mm: 'MM',
} as const;
export const UnitSystem = {
  ImperialSystem: 'IMPERIAL_SYSTEM',
  MetricSystem: 'METRIC_SYSTEM',
} as const;
/**
 * Names the unit of a variant's weight. The number means nothing without it, so weights of two
 * variants cannot be added before their units are seen to agree.
 */
export const WeightUnit = {
  Grams: 'GRAMS',
  Kilograms: 'KILOGRAMS',
  Ounces: 'OUNCES',
  Pounds: 'POUNDS',
} as const;
export { ProductCollectionSortKeys, ProductSortKeys } from './sort-keys';

/**
 * Ties method names to documents, so that a call such as sdk.search sends SearchDocument. The keys
 * equal the names of the operations in the texts, which keeps a call and the operationName the
 * client sends in step. A new operation needs an entry here to be callable, and this has to stay
 * below the documents, which are read as the module loads.
 */
export const getSdk = sdkOf({
  cartApiAttributesUpdate: CartApiAttributesUpdateDocument,
  cartApiBuyerIdentityUpdate: CartApiBuyerIdentityUpdateDocument,
  cartApiDiscountCodesUpdate: CartApiDiscountCodesUpdateDocument,
  cartApiLinesAdd: CartApiLinesAddDocument,
  cartApiLinesRemove: CartApiLinesRemoveDocument,
  cartApiLinesUpdate: CartApiLinesUpdateDocument,
  cartApiNoteUpdate: CartApiNoteUpdateDocument,
  cartApiObjectCreate: CartApiObjectCreateDocument,
  setCartUserToken: SetCartUserTokenDocument,
  checkoutCompleteWithCreditCardV2: CheckoutCompleteWithCreditCardV2Document,
  checkoutCreate: CheckoutCreateDocument,
  checkoutCustomerAssociateV2: CheckoutCustomerAssociateV2Document,
  checkoutCustomerDisassociateV2: CheckoutCustomerDisassociateV2Document,
  checkoutDiscountCodeApplyV2: CheckoutDiscountCodeApplyV2Document,
  checkoutDiscountCodeRemove: CheckoutDiscountCodeRemoveDocument,
  checkoutEmailUpdateV2: CheckoutEmailUpdateV2Document,
  checkoutLineItemsAdd: CheckoutLineItemsAddDocument,
  checkoutLineItemsRemove: CheckoutLineItemsRemoveDocument,
  checkoutLineItemsUpdate: CheckoutLineItemsUpdateDocument,
  checkoutShippingAddressUpdateV2: CheckoutShippingAddressUpdateV2Document,
  checkoutShippingLineUpdate: CheckoutShippingLineUpdateDocument,
  customerAccessTokenCreate: CustomerAccessTokenCreateDocument,
  customerAccessTokenDelete: CustomerAccessTokenDeleteDocument,
  customerAccessTokenRenew: CustomerAccessTokenRenewDocument,
  customerAddressCreate: CustomerAddressCreateDocument,
  customerAddressDelete: CustomerAddressDeleteDocument,
  customerAddressUpdate: CustomerAddressUpdateDocument,
  customerCreate: CustomerCreateDocument,
  customerDefaultAddressUpdate: CustomerDefaultAddressUpdateDocument,
  customerRecover: CustomerRecoverDocument,
  customerUpdate: CustomerUpdateDocument,
  addressById: AddressByIdDocument,
  allCategories: AllCategoriesDocument,
  cartApiObjectById: CartApiObjectByIdDocument,
  getCartApiDiscountCodes: GetCartApiDiscountCodesDocument,
  category: CategoryDocument,
  categoryByHandle: CategoryByHandleDocument,
  availableShippingMethods: AvailableShippingMethodsDocument,
  cartById: CartByIdDocument,
  customerCart: CustomerCartDocument,
  customerCartId: CustomerCartIdDocument,
  orderDetailsByCheckoutId: OrderDetailsByCheckoutIdDocument,
  customer: CustomerDocument,
  customerOrderHistory: CustomerOrderHistoryDocument,
  productsByIds: ProductsByIdsDocument,
  orderDetailsById: OrderDetailsByIdDocument,
  paymentSettings: PaymentSettingsDocument,
  product: ProductDocument,
  productByHandle: ProductByHandleDocument,
  productIndex: ProductIndexDocument,
  products: ProductsDocument,
  savedAddresses: SavedAddressesDocument,
  search: SearchDocument,
});
