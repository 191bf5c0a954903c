import { DomUtils, parseDocument } from 'htmlparser2';
import { Fragment, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

type Node = ReturnType<typeof parseDocument>['children'][number];
type Element = Extract<Node, { attribs: object }>;

/** By the name of an element: how it is drawn, given its content as one text. */
export type ElementRenderers = Partial<Record<string, (text: ReactNode) => ReactElement>>;

interface HtmlViewProps {
  html: string;
  /** The others are drawn plainly. */
  renderElement?: ElementRenderers;
  textStyle?: StyleProp<TextStyle>;
  onLinkPress?: (address: string, text: string) => void;
}

/** These are parts of a text. All others have a place of their own. */
const inlineNames = new Set('a abbr b br cite code em font i mark s small span strong sub sup u'.split(' '));

// Scripts and style sheets are nodes of other types.
const isElement = (node?: Node): node is Element => node?.type === 'tag';
const isBreak = (node?: Node) => isElement(node) && node.name === 'br';

/** A document may call an element "constructor", which every record knows. */
const own = <Value,>(record: Partial<Record<string, Value>>, name: string) =>
  Object.hasOwn(record, name) ? record[name] : undefined;

/** Sets the elements with a place of their own apart. What lies between makes one text, without blank lines before it. */
function cutIntoParts(nodes: readonly Node[], isApart: (element: Element) => boolean) {
  const parts: Array<Element | Node[]> = [];
  for (const node of nodes) {
    const last = parts.at(-1);
    if (isElement(node) && isApart(node)) parts.push(node);
    else if (Array.isArray(last)) last.push(node);
    else if (DomUtils.innerText(node).trim()) parts.push([node]);
  }
  return parts;
}

/** Draws HTML with native texts and views. */
export function HtmlView({ html, renderElement = {}, textStyle, onLinkPress }: HtmlViewProps) {
  const drawText = (nodes: readonly Node[], startsLine = false): ReactNode[] =>
    nodes.map((node, index) => {
      if (node.type === 'text') {
        const text = node.data.replace(/[ \t\r\n\f]+/g, ' ');
        return isBreak(nodes[index - 1]) || (startsLine && index === 0) ? text.trimStart() : text;
      }
      if (isBreak(node)) return '\n';
      if (!isElement(node)) return null;
      const { name, attribs, children } = node;
      const follow = () => onLinkPress?.(attribs.href ?? '', DomUtils.innerText(node).trim());
      return (
        <Text
          key={String(index)}
          style={own(letters, name)}
          {...(name === 'a' && { role: 'link', onPress: follow })}
        >
          {!inlineNames.has(name) && index > 0 && '\n'}
          {drawText(children)}
        </Text>
      );
    });

  const drawParts = (nodes: readonly Node[], style?: StyleProp<TextStyle>): ReactNode =>
    cutIntoParts(nodes, ({ name }) => Object.hasOwn(renderElement, name) || !inlineNames.has(name)).map(
      (part, index) => (
        <Fragment key={String(index)}>
          {Array.isArray(part) ? <Text style={style}>{drawText(part, true)}</Text> : drawElement(part, style)}
        </Fragment>
      ),
    );

  const drawElement = ({ name, children }: Element, style?: StyleProp<TextStyle>) =>
    own(renderElement, name)?.(drawText(children, true)) ?? (
      <View style={own(boxes, name)}>{drawParts(children, [style, own(letters, name)])}</View>
    );

  return <View>{drawParts(parseDocument(html).children, textStyle)}</View>;
}

const cell: ViewStyle = { flex: 1, padding: 8, borderWidth: StyleSheet.hairlineWidth };

const boxes: Partial<Record<string, ViewStyle>> = {
  ol: { marginBottom: 12 },
  ul: { marginBottom: 12 },
  table: { marginVertical: 12 },
  tr: { flexDirection: 'row' },
  th: cell,
  td: cell,
};

const bold: TextStyle = { fontWeight: 'bold' };
const italic: TextStyle = { fontStyle: 'italic' };
const underlined: TextStyle = { textDecorationLine: 'underline' };

const letters: Partial<Record<string, TextStyle>> = {
  ...{ b: bold, strong: bold, th: bold, h1: bold, h2: bold, h3: bold, h4: bold, h5: bold, h6: bold },
  ...{ em: italic, i: italic },
  ...{ a: underlined, u: underlined },
};
