/*
 * Opens the form for one field of the personal details. The field comes from the route data and is
 * checked before the form is mounted, so the inner screen can rely on a valid one.
 */
import { useRouteData } from '@framework/app-shell/router';
import { screenLabels } from '@src/analytics/screen-labels';
import { accountPaths } from '@src/common/paths';
import {
  type DetailsField,
  EditPersonalDetailsComponent,
  isDetailsField,
} from '@src/screens/personal-details/EditPersonalDetailsComponent';
import { OpenInstead } from '@src/widgets/frame/OpenInstead';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { ForCustomer } from '@src/widgets/sign-in/ForCustomer';
import { PortalFrame } from './PortalFrame';

function PersonalDetailsScreen({ field }: { field: DetailsField }) {
  return (
    <PortalFrame screenName={screenLabels.account.personalInfo}>
      <ForCustomer>
        <ScreenWrapper scroll>
          <EditPersonalDetailsComponent field={field} />
        </ScreenWrapper>
      </ForCustomer>
    </PortalFrame>
  );
}

export function PersonalDetails() {
  // Route data is loosely typed, so the guard both rejects unknown values and narrows the type.
  // Returning before the frame mounts also means that a redirected visit is not reported as this
  // screen.
  const { field } = useRouteData();
  // Only the menu knows what is to be changed.
  if (!isDetailsField(field)) return <OpenInstead path={accountPaths.details} />;
  return <PersonalDetailsScreen field={field} />;
}
