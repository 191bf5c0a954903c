import { ContentManagementSystemLocator } from './locator';
import type { ContentProvider } from './provider';

/** What widgets ask for content: a provider, and a locator that tells it where the shopper is. */
export class ContentManagementSystem implements ContentProvider {
  readonly locator = new ContentManagementSystemLocator();

  constructor(readonly provider: ContentProvider) {}

  /** Whether the shopper may be asked for their position. */
  set shouldPromptForGelolocationPermission(should: boolean) {
    this.locator.shouldPromptForGelolocationPermission = should;
  }

  /** Whether their internet address may tell the place when the device doesn't. */
  set shouldFallbackToGeoIP(should: boolean) {
    this.locator.shouldFallbackToGeoIP = should;
  }

  contentForSlot(group: string, slot: string, identifier?: string) {
    return this.provider.contentForSlot(group, slot, identifier, { locator: this.locator });
  }

  contentForGroup(group: string) {
    return this.provider.contentForGroup(group);
  }

  identifiersForSlot(group: string, slot: string) {
    return this.provider.identifiersForSlot(group, slot);
  }

  /** Notes which slot is meant, for developers. */
  log(group: string, slot: string, identifier?: string) {
    const which = identifier ? `\n identifier: ${identifier}` : '';
    console.log(
      `%cContentManagementSystem\n%c group: ${group}\n slot: ${slot}${which}`,
      'color: blue',
      'color: grey',
    );
  }
}
