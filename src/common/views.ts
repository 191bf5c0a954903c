export const noop = () => {};
export const noRender = () => null;

/** The label of a button, a link or a heading, whichever way it was given. */
export const getLabel = <Label>({
  text,
  children,
  title,
}: {
  text?: Label;
  children?: Label;
  title?: Label;
}) => text || children || title || '';

/** Lets a small button be hit beside its edges. */
export const getHitSlop = (size = 12) => ({ top: size, right: size, bottom: size, left: size });
