/*
 * Shows films in several ways of playing, then a web page set into this one. Each film goes
 * through one helper that sets its shape, and the sections between them say what to look for.
 */
import { heading, member, section, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';
import { sign } from '../sign.ts';

/**
 * The caller's props come last, so a film can replace the ratio of 0.8, as the wide ones do with
 * 16 / 9, or drop it with `undefined`.
 */
const film = (uri: string, accessibilityLabel: string, props: object = {}): Part =>
  member('SerializableVideoBlock', { source: { uri }, accessibilityLabel, ratio: 0.8, ...props });

/**
 * The film for wide screens is given a height of 1 and no width, and gets its real size from
 * `smStyle`; its ratio is dropped so that the height counts. For the web page,
 * `/web-pages/special` is in the list of addresses and also has an entry that pairs it with
 * `/demo/layout`. The script to inject goes through `sign` together with the purpose `web page`.
 */
export const page: Page = {
  path: '/demo/media',
  name: 'Films, and pages of others',
  about: 'How our clothes move, and what others say of them.',
  parts: [
    view(
      { padding: 20, gap: 8 },
      text('headline', 'See it move', heading),
      text('text', 'A still picture tells the colour. A film tells how it feels to run in it.'),
    ),
    film('/films/tempo.mp4', 'Tempo, on the run', { muted: true }),

    section('Over and over', 'It begins by itself, and has no end.'),
    film('/films/breeze.mp4', 'Breeze, in the wind', { muted: true, autoPlay: true, repeat: true }),

    section('For the whole screen', 'A touch shows it alone.'),
    film('/films/ridge.mp4', 'Ridge, from mat to market', { muted: true, fullscreen: true }),

    section('For wide screens', 'On a small one, this film has no place.'),
    film('/films/tempo.mp4', 'Tempo, from the side', {
      muted: true,
      ratio: undefined,
      style: { height: 1, maxWidth: '0' },
      smStyle: { height: 300, maxWidth: '100%' },
    }),

    section('Kept elsewhere', 'Films of those who wear our clothes, on the sites where they show them.'),
    view(
      { gap: 12 },
      film('https://www.youtube.com/watch?v=breeze', 'Breeze, reviewed', { ratio: 16 / 9 }),
      film('https://vimeo.com/2027tempo', 'Tempo, reviewed', { ratio: 16 / 9, muted: true }),
      film('https://www.facebook.com/solvane/videos/2027ridge', 'Ridge, reviewed', { ratio: 16 / 9 }),
    ),

    section('Somebody else’s page', 'It stays in its place. What leads away from it opens outside.'),
    member('SerializableWebView', {
      targetUrl: '/web-pages/guide',
      domainWhiteList: ['/web-pages/guide', '/web-pages/guide/*', '/web-pages/special'],
      specialUrls: [{ captureUrl: '/web-pages/special', redirectUrl: '/demo/layout' }],
      injectionPayload: sign("document.body.append('Read in the app of Solvane')", 'web page'),
      accessibilityLabel: 'A guide to fabrics',
      style: { height: 360 },
    }),
  ],
};
