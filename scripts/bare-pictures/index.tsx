/*
 * Loads one listing when it mounts and shows its pictures in two columns, without names, prices or
 * links.
 */
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { FlatList, Image, useWindowDimensions } from 'react-native';

/**
 * Without a host, the path leads a browser to the server that gave the page.
 */
const LISTING = '/s/SVAU/dw/shop/v20_4/product_search?refine_1=cgid%3Dbench&count=480';

/** The pictures of the bench category and nothing else, to hold the app's listing against. */
function BarePictures() {
  const [pictures, setPictures] = useState<string[]>([]);
  useEffect(() => {
    fetch(LISTING, { headers: { 'x-dw-client-id': 'bench' } })
      .then((response) => response.json())
      .then(({ hits }: { hits: Array<{ image: { link: string } }> }) =>
        setPictures(hits.map(({ image }) => `${image.link}?sw=600`)),
      );
  }, []);
  // Half the window for each column: 390 points give pictures of 195 by 273.
  const width = useWindowDimensions().width / 2;
  return (
    <FlatList
      numColumns={2}
      data={pictures}
      keyExtractor={String}
      renderItem={({ item }) => <Image source={{ uri: item }} style={{ width, height: 1.4 * width }} />}
    />
  );
}

registerRootComponent(BarePictures);
