/*
 * Lays the banners of a slot out in one plain view, and draws nothing until their content has
 * come.
 */
import { View } from 'react-native';
import { CMSBanner } from './CMSBanner';
import { withCMSProvider } from './with-cms-provider';

class StackedBanners extends CMSBanner {
  static override displayName = 'CMSBannerStacked';

  override render() {
    const { cmsData, style } = this.props;
    if (!cmsData?.instances) return null;
    // The index that map passes second becomes the key.
    return <View style={style}>{cmsData.instances.map(this.renderInstance)}</View>;
  }
}

/** The banners of a slot, one below the other. */
export const CMSBannerStacked = withCMSProvider(StackedBanners);
