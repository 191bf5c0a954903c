import { Text, type TextProps } from 'react-native';

/** Its text is a property like all others, since documents have no text between components. */
export const SerializableText = ({ text, ...props }: TextProps & { text?: string }) => (
  <Text {...props}>{text}</Text>
);
