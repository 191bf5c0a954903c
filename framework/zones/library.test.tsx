/*
 * Checks the library against the names that published documents may use. The first test loads them
 * all, looks each up and draws them on one page without properties. The second looks types up with
 * differing version suffixes and compares the components found.
 */
import type { Part } from './in-tests';
import { startPages } from './in-tests';
import { findInLibrary, loadFromLibrary } from './library';

/** What published documents may name. */
const names = `
AccountAddressesZone
AccountOrdersZone
AccountPaymentMethodsZone
AddToBagTrigger
AddToCartTrigger
AnchorTrigger
AnimatedFlatList
BackTrigger
BaseContentModelZoneV2
BaseDecrementCartItemQuantityTrigger
BaseIncrementCartItemQuantityTrigger
BaseProductGroupsZone
BaseRemoveCartItemTrigger
CartProvider
CartZone
CategoryZone
CategoryZoneV2
ContentModelZone
ContentModelZoneV2
DecrementCartItemQuantityTrigger
DecrementQuantityTrigger
EndpointZone
ErrorBoundaryComponent
ExternalActionTrigger
FilterTrigger
FormZone
FrameComponent
IncrementCartItemQuantityTrigger
IncrementQuantityTrigger
LinkOpacityTrigger
LinkTrigger
LocalDynamicDataZone
MessagingPermissionsTrigger
ModalRejectTrigger
ModalResolveTrigger
ModalTrigger
NextPageTrigger
PopTrigger
PortalOutlet
PreviousPageTrigger
ProductGroupsZone
ProductIndexTrigger
ProductIndexZone
ProductIndexZoneV2
ProductListZone
ProductZone
ProductZoneV2
RadioButtonComponent
RadioGroupComponent
RefinementSearchTrigger
RefinementTrigger
RemoveCartItemTrigger
RemoveFilterTrigger
ResetFormValueTrigger
ReviewsZone
ReviewsZoneV2
RootComponent
RoutingZone
SearchZone
SelectOptionTrigger
SelectProductOptionTrigger
SerializableAccordion
SerializableBackgroundImage
SerializableDivider
SerializableImage
SerializableProgressBar
SerializableRepeater
SerializableReviewIndicator
SerializableSafeAreaView
SerializableScrollView
SerializableText
SerializableTextInput
SerializableToggleButton
SerializableVideoBlock
SerializableView
SerializableWebView
SetFormTouchedTrigger
SetFormUntouchedTrigger
SetFormValueTrigger
SortSearchTrigger
SortTrigger
SortTriggerV2
SubmitFormTrigger
SubmitReviewTrigger
SubmitSearchTrigger
TabContainer
TabTrigger
TabView
TabZone
WebViewCheckout
`
  .trim()
  .split(/\s+/);

const { openPage } = startPages();

test('every part that a document can name is drawn, even when nothing is set', async () => {
  // Silenced but recorded, so that the last expectation can list what React or a member complained
  // about. Warnings are silenced only.
  const complaints = jest.spyOn(console, 'error').mockReturnValue();
  jest.spyOn(console, 'warn').mockReturnValue();
  // Loaded ahead, so that the page draws the members themselves and not late components that are
  // still waiting for their code.
  await loadFromLibrary(names);
  expect(names.filter((name) => !findInLibrary(`${name}V1`))).toEqual([]);
  await openPage(names.map((name): Part => [name, {}]));
  expect(complaints.mock.calls).toEqual([]);
});

// Only the last suffix counts as the version. "ProductZoneV2" is therefore version 2 of
// ProductZone, and the member whose own name is ProductZoneV2 needs a second suffix, as in
// "ProductZoneV2V3".
test.each([
  ['ProductZoneV2', 'ProductZone'],
  ['ProductZoneV2V3', 'ProductZoneV2'],
  ['ProductZoneVNext', 'ProductZone'],
  ['TabView', 'TabView'],
])('%s is %s', (type, name) => {
  expect(findInLibrary(type)).toBe(findInLibrary(`${name}V1`));
});
