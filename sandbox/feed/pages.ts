/** The text of a page's layout. */
const layout = (text: string, props?: object) => JSON.stringify({ name: 'Words', props: { text, ...props } });

/** Pages for apps that open them by links. The last one was cut off when it was stored. */
export const publishedPages = [
  {
    pageId: '1',
    title: 'Find your run club',
    path: '/run-clubs',
    content: layout('Every Saturday at seven.'),
  },
  {
    pageId: '2',
    title: 'Run club Bondi',
    path: '/run-clubs/:suburb',
    content: layout('We meet at the pavilion.', { dataInputs: ['suburb'], defaultInputs: ['bondi'] }),
  },
  { pageId: '3', title: 'Trail days', path: '/trail-days', content: layout('Bring water.').slice(0, 20) },
];
