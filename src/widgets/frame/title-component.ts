import { type Options, registerComponent } from '@platform/navigation';
import { Title } from './Title';

const NAME = 'TopBarTitle';

export const registerCustomTitle = () => registerComponent(NAME, () => Title);

/** The options of a screen whose top bar shows the title as a component. */
export const setTitle = (title: string): Options => ({
  topBar: {
    title: { component: { name: NAME, passProps: { title, center: true }, alignment: 'center' } },
  },
});
