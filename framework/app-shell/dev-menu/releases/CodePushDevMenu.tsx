import type { ReleaseConfig } from '@framework/app-shell/dev-menu/host';
import { Text } from 'react-native';
import { SwimLanes } from './SwimLanes';
import { appCenterToken } from './update-service';

/** Lets a tester run any release of the app that goes with the installed version. */
export const CodePushDevMenu = ({ config }: { config: ReleaseConfig }) =>
  appCenterToken ? (
    <SwimLanes config={config} />
  ) : (
    <Text>Native build does not include CodePush support.</Text>
  );
