/** Pieces of text that the shop's own pages are put together from, by their ids. */
export const contents = new Map([
  [
    'delivery-note',
    {
      name: 'Delivery',
      body: '<p>We pack on weekdays until 2 pm. Standard parcels take three to six business days.</p>',
    },
  ],
  [
    'returns-note',
    {
      name: 'Returns',
      body: '<p>Send it back within 30 days if you have not trained in it yet. The label is in the parcel.</p>',
    },
  ],
  [
    'care-note',
    {
      name: 'Care',
      body: '<p>Cold water, a gentle cycle and fresh air keep stretch in your kit for years.</p>',
    },
  ],
]);
