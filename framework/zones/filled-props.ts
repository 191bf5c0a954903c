import { baseType } from './base-type';

type Props = Readonly<Record<string, unknown>>;

/** Where an empty answer is an answer, too. */
const takesNull = (type: string, name: string) =>
  baseType(type) === 'ModalResolveTrigger' && name === 'payload';

/** What a document sets. A field that its editor has emptied holds null: that is as if it weren't there. */
export const filledProps = (type: string, props: Props = {}): Props =>
  Object.fromEntries(
    Object.entries(props).filter(([name, value]) => value !== null || takesNull(type, name)),
  );
