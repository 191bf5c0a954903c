import { TouchableRow as Row } from '@framework/app-shell/dev-menu/TouchableRow';

/** The row of the developer menu, as screens of the older shell know it. */
export const TouchableRow = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Row onPress={onPress}>{text}</Row>
);
