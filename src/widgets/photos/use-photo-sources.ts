/*
 * Gives each `PhotoSource` its state: the photos read, whether it is loading, and which actions
 * are open. `requestAccess` asks and then reads, while `open` reads without asking. Undefined
 * `images` mean that access is still to be given, an empty list that there is nothing to show, and
 * the flags and optional actions follow from that.
 */
import { useModals } from '@framework/app-shell/modals';
import { logError } from '@src/common/log-error';
import type { MediaItem } from '@src/data/photo-submission';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useEffect, useEffectEvent, useState } from 'react';
import { facebook, gallery, instagram, type PhotoSource } from './photo-sources';

type OnChoose = (images: readonly MediaItem[]) => void;

/**
 * `readPhotos` and `disconnect` are taken out of the rest, so that callers get only the versions
 * below, which keep `images` in step.
 */
function usePhotoSource({ readPhotos, disconnect, ...source }: PhotoSource, onChoose?: OnChoose) {
  const modals = useModals();
  const [images, setImages] = useState<readonly MediaItem[]>();
  const [isLoading, setLoading] = useState(false);

  const read = async () => {
    setLoading(true);
    const found = (await readPhotos().catch(logError)) ?? undefined;
    // New photos go before the old: 2 found with 12 there make 14. Where nothing is found, the old
    // ones stay.
    setImages(images?.length ? [...(found ?? []), ...images] : found);
    setLoading(false);
    if (found && source.isAccessByChoice) onChoose?.(found);
  };
  const requestAccess = useOneAtATime(async () => {
    try {
      await source.requestAccess(modals);
    } catch (error) {
      logError(error);
      showFailure();
    }
    await read();
  });
  const leave = async () => {
    // Comes first, so that the photos stay in view if it fails.
    await disconnect?.();
    setImages(undefined);
  };
  return {
    ...source,
    images,
    isLoading,
    isAccessRequired: !images && !isLoading,
    requestAccess,
    addMore: source.isAccessByChoice && images ? requestAccess : undefined,
    /** Reads the photos, unless there are some already. */
    open: () => {
      if (!images?.length && !isLoading) void read();
    },
    disconnect: images && disconnect && leave,
  };
}

export type OpenedSource = ReturnType<typeof usePhotoSource>;

/**
 * Where the shopper's photos are, one tab each. The device is asked for its own at once; `onChoose` gets those that
 * the shopper has chosen by their answer.
 */
export function usePhotoSources(onChoose: OnChoose) {
  const [tab, setTab] = useState(0);
  const device = usePhotoSource(gallery, onChoose);
  const sources = [device, usePhotoSource(instagram), usePhotoSource(facebook)];

  // As an effect event it needs no place among the dependencies, so the question comes on mounting
  // and not with each render.
  const askDevice = useEffectEvent(device.requestAccess);
  useEffect(() => askDevice(), []);

  return {
    sources,
    tab,
    source: sources[tab] ?? device,
    openTab: (index: number) => {
      setTab(index);
      sources[index]?.open();
    },
  };
}
