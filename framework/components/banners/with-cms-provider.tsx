import {
  ContentManagementSystem,
  type ContentProvider,
  type SlotContent,
} from '@framework/content-management';
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';

export interface CMSProviderProps {
  /** The provider itself, in spite of the name. Banners that share one share its requests. */
  cmsProviderManagementConfig: ContentProvider;
  cmsProviderGroup: string;
  cmsProviderSlot: string;
  /** For a slot with several lists. */
  cmsProviderIdentifier?: string;
}

/** Gives a banner the content of its slot, once it is shown. */
export const withCMSProvider = <Props extends { cmsData?: SlotContent | null }>(
  Banner: ComponentType<Props>,
) =>
  function CommerceProvider(props: Omit<Props, 'cmsData'> & CMSProviderProps) {
    const [cmsData, setCmsData] = useState<SlotContent | null>(null);
    const fetchSlot = useEffectEvent(async () => {
      const { cmsProviderManagementConfig, cmsProviderGroup, cmsProviderSlot, cmsProviderIdentifier } = props;
      const place = [cmsProviderGroup, cmsProviderSlot, cmsProviderIdentifier] as const;
      try {
        setCmsData(await new ContentManagementSystem(cmsProviderManagementConfig).contentForSlot(...place));
      } catch (error) {
        console.warn(`Error fetching content for slot ${place.join(', ')}`, error);
      }
    });
    useEffect(() => void fetchSlot(), []);
    return <Banner {...(props as unknown as Props)} cmsData={cmsData} />;
  };
