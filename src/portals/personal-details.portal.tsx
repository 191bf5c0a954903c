import { makeScreen, useRouteData } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { accountPaths } from '@src/common/paths';
import {
  type DetailsField,
  EditPersonalDetailsComponent,
  isDetailsField,
} from '@src/screens/personal-details/EditPersonalDetailsComponent';
import { OpenInstead } from '@src/widgets/frame/OpenInstead';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';

const screenName = screenLabels.account.personalInfo;

function PersonalDetailsScreen({ field }: { field: DetailsField }) {
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <ForCustomer>
        <ScreenWrapper scroll>
          <EditPersonalDetailsComponent field={field} />
        </ScreenWrapper>
      </ForCustomer>
    </TouchBoundary>
  );
}

export const PersonalDetails = makeScreen(
  function PersonalDetails() {
    const { field } = useRouteData();
    // Only the menu knows what is to be changed.
    if (!isDetailsField(field)) return <OpenInstead path={`/${accountPaths.details}`} />;
    return <PersonalDetailsScreen field={field} />;
  },
  { buttons: { leftButtons: goBackActionButton } },
);
