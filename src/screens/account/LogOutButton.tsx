import { logError } from '@src/common/log-error';
import { keys, TLi18n } from '@src/i18n';
import { logout } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { useOwnScreen } from '@src/widgets/frame/use-own-screen';
import { showFailure } from '@src/widgets/sheets/show-failure';
import type { StyleProp, ViewStyle } from 'react-native';

/** Signs the customer out, and leads back to what a guest can do. */
export function LogOutButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { dispatch } = useAppStore();
  const { close } = useOwnScreen();
  const logOut = useOneAtATime(async () => {
    try {
      await logout(dispatch);
    } catch (error) {
      logError(error);
      return showFailure();
    }
    await close();
  });
  return (
    <CTAButton
      type={CTAButtonTypes.secondary}
      text={TLi18n.string(keys.account.signOut)}
      style={style}
      handleOnPress={logOut}
    />
  );
}
