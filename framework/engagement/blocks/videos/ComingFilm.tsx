import { Loading } from '@framework/components/Loading';
import { Video } from '@platform/video';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

/** A film that plays again and again, with a sign that it is on its way until it is there. */
export function ComingFilm({ url }: { url: string }) {
  const [isLoaded, setLoaded] = useState(false);
  return (
    <>
      <Video url={url} repeat onLoad={() => setLoaded(true)} />
      {!isLoaded && <Loading color="rgba(0, 0, 0, 0.5)" style={StyleSheet.absoluteFill} />}
    </>
  );
}
