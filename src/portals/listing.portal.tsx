import { useRouteData, useRouteParams, useRouteQuery } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { isEmpty, isString } from '@src/common/values';
import { getStoreCurrencyCode } from '@src/environment/regions';
import { TLi18n } from '@src/i18n';
import { toListingQuery } from '@src/screens/listing/listing-query';
import { PIPComponent } from '@src/screens/listing/PIPComponent';
import { textStyles } from '@src/theme';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { Text } from 'react-native';

const { pip } = screenLabels;

// The first price takes long to write. It is written ahead, while the shopper chooses or the products are on their way.
setTimeout(() => TLi18n.currency(0, getStoreCurrencyCode()));

/** The products of the category, or of the search, that the path names. */
export function PIP() {
  const { categoryId = '' } = useRouteParams();
  const { categoryId: givenId, title, fromSearch } = useRouteData();
  const link = useRouteQuery();
  useScreenTrack({ screenName: pip.screen });
  const isAboutNothing = !(isString(givenId) ? givenId : categoryId) && isEmpty(link);
  return (
    <TouchBoundary label={isAboutNothing ? pip.notFound : pip.screen}>
      <ScreenWrapper needInSafeArea>
        {isAboutNothing ? (
          <Text style={textStyles.common}>Not Found</Text>
        ) : (
          <PIPComponent
            productQuery={toListingQuery(categoryId, Boolean(fromSearch), link)}
            title={isString(title) ? title : ''}
          />
        )}
      </ScreenWrapper>
    </TouchBoundary>
  );
}
