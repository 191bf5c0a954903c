export interface KeyboardAccessoryProps {
  /** Text inputs with this `inputAccessoryViewID` get the bar. */
  id: string;
  onLeftArrowPress?: () => void;
  isLeftArrowDisabled?: boolean;
  onRightArrowPress?: () => void;
  isRightArrowDisabled?: boolean;
}

/** Only iOS has room above its keyboard for an app's own bar. */
export const KeyboardAccessory = (_: KeyboardAccessoryProps) => null;
