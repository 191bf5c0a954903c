/*
 * Sets out the framework's general components, each under its name with one or more labelled
 * variants. Many are plain elements with fixed props, written straight into the table at the end;
 * the layers that have to be opened sit in Sheet and Layer, which keep their open state
 * themselves. Sample cards, sizes and colours feed the carousels, the grid, the swatches and the
 * nesting buttons. The table's elements are made once, when the module loads, so state that
 * changes has to live inside a component.
 */
import { Accordion } from '@framework/components/Accordion';
import { Breadcrumbs } from '@framework/components/Breadcrumbs';
import { ActionBar } from '@framework/components/buttons/ActionBar';
import { Button, type ButtonProps } from '@framework/components/buttons/Button';
import { TouchableOpacityLink } from '@framework/components/buttons/link-touchables';
import { NestingButtons } from '@framework/components/buttons/NestingButtons';
import { MultiCarousel } from '@framework/components/carousel/MultiCarousel';
import { NavArrow } from '@framework/components/carousel/NavArrow';
import { ImageWithOverlay } from '@framework/components/ImageWithOverlay';
import { Loading } from '@framework/components/Loading';
import { Alert } from '@framework/components/layers/Alert';
import { Modal } from '@framework/components/layers/Modal';
import { ModalHalfScreen } from '@framework/components/layers/ModalHalfScreen';
import { TooltipDisplay } from '@framework/components/layers/TooltipDisplay';
import { MoreText } from '@framework/components/MoreText';
import { pictures } from '@framework/components/pictures';
import { Skeleton } from '@framework/components/Skeleton';
import { Grid } from '@framework/components/scrolling/Grid';
import { HorizontalRow } from '@framework/components/scrolling/HorizontalRow';
import { ShareButton } from '@framework/components/sharing/ShareButton';
import { Stepper } from '@framework/components/steppers/Stepper';
import type { SwatchItem } from '@framework/components/swatches/Swatch';
import { Swatches } from '@framework/components/swatches/Swatches';
import { TabbedContainer } from '@framework/components/TabbedContainer';
import { ToggleButton } from '@framework/components/ToggleButton';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colours, type Exhibits, longText, picture, sizes } from './samples';

/**
 * The picture needs both width and height, because React Native doesn't size an image given by uri
 * from its contents. tooltipPlace keeps 60 points of room for the tooltip within the exhibit.
 * alignSelf 'flex-start' keeps the steppers as wide as their content, where a column would
 * otherwise stretch them.
 */
const styles = StyleSheet.create({
  activeTab: { fontWeight: 'bold', borderBottomWidth: 2 },
  card: { height: 90, margin: 4, alignItems: 'center', justifyContent: 'center', backgroundColor: '#f3e6e1' },
  icon: { width: 10, height: 10 },
  link: { color: '#0066DB' },
  picture: { width: 160, height: 200 },
  prefix: { marginRight: 8 },
  row: { flexDirection: 'row' },
  sheet: { padding: 20, gap: 20 },
  soldOut: { textDecorationLine: 'line-through' },
  spacedRow: { gap: 12 },
  stepper: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  tab: { padding: 10, textAlign: 'center' },
  tooltip: { padding: 12, bottom: 0 },
  tooltipPlace: { height: 60 },
  upright: { alignItems: 'center', alignSelf: 'flex-start' },
  wide: { width: 70 },
});

/**
 * The fixed height of 90 keeps cards equally tall whatever their text; the width is left to the
 * carousel or grid around them.
 */
const Card = ({ text }: { text: string }) => (
  <View style={styles.card}>
    <Text>{text}</Text>
  </View>
);

/**
 * A button and the half-screen layer it opens. The position goes into the button's title, as in
 * 'Open at the bottom', and into the layer. Its type is picked from ModalHalfScreen, so a position
 * that the layer doesn't know fails to compile here too. Each use has its own state, so the three
 * in the table open independently.
 */
function Sheet({ position }: Pick<ComponentProps<typeof ModalHalfScreen>, 'position'>) {
  // The layer's visibility follows this state alone: onRequestClose merely asks, and
  // setOpen(false) is what takes the sheet away. Without that handler, the Done button would be
  // the one way back. Ask shows an alert and leaves the state as it is, so the sheet remains open
  // meanwhile.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button light title={`Open at the ${position}`} onPress={() => setOpen(true)} />
      <ModalHalfScreen
        visible={isOpen}
        position={position}
        height={260}
        containerStyle={styles.sheet}
        onRequestClose={() => setOpen(false)}
      >
        <Text>A press beside the sheet closes it.</Text>
        <Button light title="Ask" onPress={() => Alert.alert('Another one?')} />
        <Button title="Done" onPress={() => setOpen(false)} />
      </ModalHalfScreen>
    </>
  );
}

/**
 * Works as Sheet does, with a layer over the whole screen: the button inside and onRequestClose
 * both reset the state held here. The padding sits on a View inside, as the Modal is given no
 * container style.
 */
function Layer() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button light title="Open the layer" onPress={() => setOpen(true)} />
      <Modal visible={isOpen} animationType="slide" onRequestClose={() => setOpen(false)}>
        <View style={styles.sheet}>
          <Text>Over the whole screen.</Text>
          <Button title="Close the layer" onPress={() => setOpen(false)} />
        </View>
      </Modal>
    </>
  );
}

/**
 * In the grid of three columns one card takes two, so these five fill 4 + 2 = 6 cells, which is
 * two full rows.
 */
const cards = ['One', 'Two', 'Three', 'Four', 'Five'];
/**
 * Index 0 gives 'Card 1' and index 13 gives 'Card 14'. The titles all differ, which the buttons in
 * HorizontalRow rely on, as they use them as keys.
 */
const manyCards = Array.from({ length: 14 }, (_, index) => `Card ${index + 1}`);

/**
 * Shared by the carousels and the grid. It takes the card's text out of an object with an item,
 * the shape in which React Native's lists call renderItem, and at module level it keeps one
 * identity across renders.
 */
const drawCard = ({ item }: { item: string }) => <Card text={item} />;

/**
 * Turns a swatch sample into the props of an outlined button, so that the sizes can feed
 * NestingButtons as well as Swatches. Only the name is taken over; the index and array that map
 * also passes are ignored.
 */
const asButton = ({ name }: SwatchItem): ButtonProps => ({ light: true, title: name });

/**
 * Gives two of the breadcrumbs an onPress that does nothing. 'Midi' has none at all, and that
 * difference is what the exhibit shows.
 */
const noAction = () => {};

/**
 * The skeleton's blocks are placed by hand: the picture ends at 110, the first line runs from 120
 * to 120 + 18 = 138 and the second from 148 to 166, all within the height of 170. NestingButtons
 * gets the first three sizes for the plain row and the full list for the variant that has titles
 * for the rest. The grid has its own scrolling switched off, so it leaves that to whatever stands
 * around it.
 */
export const generalComponents: Exhibits = {
  Button: {
    plain: <Button title="Add to bag" />,
    outlined: <Button light title="Continue" />,
    'title alone': <Button link title="Not now" />,
    'with an icon, small': (
      <Button
        light
        size="small"
        title="Close"
        icon={pictures.close}
        iconStyle={styles.icon}
        hitSlop={10}
        onPress={() => Alert.alert('Closed')}
      />
    ),
    'large, of the error role': <Button size="large" color="error" title="Delete" />,
    loading: <Button loading title="Save" />,
    disabled: <Button disabled title="Sold out" />,
  },
  Loading: { turning: <Loading /> },
  Skeleton: {
    'a product': (
      <Skeleton
        width={175}
        height={170}
        blocks={[
          { width: 175, height: 110 },
          { x: 10, y: 120, width: 142, height: 18 },
          { x: 10, y: 148, width: 96, height: 18 },
        ]}
      />
    ),
  },
  Accordion: {
    'closed at first': <Accordion title="Delivery" content={<Text>Within three working days.</Text>} />,
    'open at first, with an arrow': (
      <Accordion title="Care" state="open" iconFormat="arrow" padding={10}>
        <Text>Wash it cold and dry it in the shade.</Text>
      </Accordion>
    ),
  },
  ActionBar: {
    'two in equal widths': (
      <ActionBar>
        <Button light title="Filter" />
        <Button light title="Sort" />
      </ActionBar>
    ),
  },
  Stepper: {
    'counts by itself, up to three': <Stepper countUpperLimit={3} stepperStyle={styles.stepper} />,
    'number first, with a prefix': (
      <Stepper format="horizontalLeft" prefix="Qty" prefixStyle={styles.prefix} />
    ),
    'can be typed': <Stepper editable countUpperLimit={99} />,
    upright: <Stepper format="vertical" stepperStyle={styles.upright} />,
  },
  Swatches: {
    colours: <Swatches label title="Colour" items={colours} defaultValue="navy" />,
    'sizes, of which some are hidden': (
      <Swatches items={sizes} maxSwatches={4} disabledTextStyle={styles.soldOut} />
    ),
  },
  MultiCarousel: {
    'as many as fit, with arrows': <MultiCarousel showArrow data={cards} renderItem={drawCard} />,
    'one, and a glimpse of the next': (
      <MultiCarousel itemsPerPage={1} peekSize={60} data={manyCards} renderItem={drawCard} />
    ),
    'moves by itself': (
      <MultiCarousel
        autoplay
        showArrow
        centerMode
        peekSize={30}
        itemsPerPage={1}
        data={cards}
        renderItem={drawCard}
      />
    ),
  },
  HorizontalRow: {
    'buttons that go on beyond the edge': (
      <HorizontalRow contentContainerStyle={styles.spacedRow}>
        {manyCards.map((title) => (
          <Button key={title} light title={title} onPress={() => Alert.alert(title)} />
        ))}
      </HorizontalRow>
    ),
  },
  Grid: {
    'three columns, of which one card takes two': (
      <Grid
        columns={3}
        columnWidthTable={{ 1: 2 }}
        data={cards}
        renderItem={drawCard}
        scrollEnabled={false}
      />
    ),
  },
  Modal: { 'over the screen': <Layer /> },
  ModalHalfScreen: {
    'from below': <Sheet position="bottom" />,
    'from above': <Sheet position="top" />,
    'to the middle': <Sheet position="center" />,
  },
  MoreText: {
    'toggle below': <MoreText text={longText} numberOfCharacters={100} />,
    'toggle inside': <MoreText format="inward" text={longText} numberOfCharacters={100} />,
  },
  NavArrow: { 'points on': <NavArrow /> },
  NestingButtons: {
    three: <NestingButtons containerStyle={styles.row} buttonsProps={sizes.slice(0, 3).map(asButton)} />,
    'more than three': (
      <NestingButtons showMoreTitle="All sizes" modalTitle="Sizes" buttonsProps={sizes.map(asButton)} />
    ),
  },
  TouchableOpacityLink: {
    'announced as a link': (
      <TouchableOpacityLink onPress={() => Alert.alert('Pressed')}>
        <Text style={styles.link}>Size guide</Text>
      </TouchableOpacityLink>
    ),
  },
  Alert: {
    'with a question': (
      <Button
        light
        title="Empty the bag"
        onPress={() =>
          Alert.alert({ title: 'Empty the bag?', text: 'It has two dresses.', showCancelButton: true })
        }
      />
    ),
  },
  ShareButton: { 'a link': <ShareButton content={{ url: 'https://shop.example/dress' }} /> },
  Breadcrumbs: {
    'two of three can be pressed': (
      <Breadcrumbs
        titleClickableStyle={styles.link}
        items={[
          { title: 'Clothing', onPress: noAction },
          { title: 'Dresses', onPress: noAction },
          { title: 'Midi' },
        ]}
      />
    ),
  },
  ImageWithOverlay: {
    'a text in the corner': (
      <ImageWithOverlay
        imageProps={{ source: { uri: picture }, style: styles.picture, accessibilityLabel: 'A dress' }}
        overlay={<Text>New in</Text>}
      />
    ),
  },
  ToggleButton: {
    off: <ToggleButton accessibilityLabel="Newsletter" />,
    'on, and wider': <ToggleButton state accessibilityLabel="Offers" containerStyle={styles.wide} />,
    disabled: <ToggleButton disabled accessibilityLabel="Reminders" />,
  },
  TooltipDisplay: {
    'above what it explains': (
      <View style={styles.tooltipPlace}>
        <TooltipDisplay show positionY="bottom" positionX="left" style={styles.tooltip}>
          <Text>Free from $100</Text>
        </TooltipDisplay>
      </View>
    ),
  },
  TabbedContainer: {
    'two tabs': (
      <TabbedContainer
        tabs={['Women', 'Men'].map((name) => ({
          tab: <Text style={styles.tab}>{name}</Text>,
          activeTab: <Text style={[styles.tab, styles.activeTab]}>{name}</Text>,
          // A function, so the content of a tab is made only when TabbedContainer calls it,
          // whereas tab and activeTab are elements made up front for both names. 'Women' gives
          // 'Clothes for women'.
          renderContent: () => <Text style={styles.tab}>{`Clothes for ${name.toLowerCase()}`}</Text>,
        }))}
      />
    ),
  },
};
