import { useRouteData, useRouteParams, useRouteQuery } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { Text } from 'react-native';
import { screenLabels } from '../analytics/screen-labels';
import { useScreenTrack } from '../analytics/screen-tracking';
import { convertPrefToRefinements, getStoreCurrencyCode, isEmpty, isString } from '../common';
import { TLi18n } from '../i18n';
import { toListingQuery } from '../screens/listing/listing-query';
import { PIPComponent } from '../screens/listing/PIPComponent';
import { ScreenWrapper } from '../widgets/ScreenWrapper';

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
          <Text>Not Found</Text>
        ) : (
          <PIPComponent
            productQuery={toListingQuery(categoryId, Boolean(fromSearch), link)}
            title={isString(title) ? title : ''}
            defaultRefinements={convertPrefToRefinements(link)}
          />
        )}
      </ScreenWrapper>
    </TouchBoundary>
  );
}
