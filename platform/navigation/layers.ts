import { Emitter } from '@platform/emitter';
import { useEffect, useEffectEvent } from 'react';

/** What a component draws above all screens by itself: an alert, a sheet. */
interface Layer {
  id: string;
  close: () => void;
}

/** The last one lies on top. */
let layers: readonly Layer[] = [];
export const openLayers = () => layers;
export const layersChanged = new Emitter();

const setLayers = (next: readonly Layer[]) => {
  layers = next;
  layersChanged.emit();
};
const add = (layer: Layer) => setLayers([...layers, layer]);
const remove = (layer: Layer) => setLayers(layers.filter((one) => one !== layer));

/** Every sheet has slid out by then. */
const LEAVING_MS = 1000;

/**
 * In a browser, Escape and the way back close the layer, and leave alone what is below it. One with several steps stands
 * until the last of them is left.
 */
export function useLayer(isOpen: boolean, close: () => void, hasSteps = false) {
  const closeLatest = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    let comeBack: ReturnType<typeof setTimeout>;
    const layer = {
      id: crypto.randomUUID(),
      close: () => {
        if (!hasSteps) {
          // The next press is for what is below, unless the owner keeps the layer.
          remove(layer);
          comeBack = setTimeout(() => add(layer), LEAVING_MS);
        }
        closeLatest();
      },
    };
    add(layer);
    return () => {
      clearTimeout(comeBack);
      remove(layer);
    };
  }, [isOpen, hasSteps]);
}
