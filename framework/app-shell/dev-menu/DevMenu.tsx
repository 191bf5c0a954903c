import { useApp } from '@framework/app-shell/contexts';
import { type ModalAnswer, makeModal } from '@framework/app-shell/modals';
import { Menu } from './Menu';
import { restartCleared } from './restart-cleared';

type Answer = 'hide' | undefined;

/** The time that the menu takes to leave. */
const LEAVING_MS = 1000;

/** The developer menu of this app. It answers "hide" when its screen is to lose the badge. */
export const DevMenu = makeModal<object, Answer>(
  ({ resolve, reject }: ModalAnswer<Answer>) => {
    const app = useApp();
    const restart = () => {
      resolve(undefined);
      setTimeout(() => restartCleared(app?.config), LEAVING_MS);
    };
    return (
      <Menu
        host={{
          isPageKept: (stored) => stored === 'true',
          pageNotKept: 'false',
          hide: () => resolve('hide'),
          close: () => reject(),
          restart,
        }}
      />
    );
  },
  { navigationOptions: { modalPresentationStyle: 'fullScreen' } },
);
