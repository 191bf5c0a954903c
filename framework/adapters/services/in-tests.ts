/** The sandbox's indexes. There is no other host to go on to when a busy machine takes long. */
export const indexesAt = ({ url }: { url: string }) => ({
  appId: 'app',
  apiKey: 'key',
  searchOptions: {
    hosts: [{ url: `${new URL(url).host}/algolia`, accept: 'readWrite', protocol: 'http' }],
    timeouts: { connect: 30_000, read: 30_000, write: 30_000 },
  },
  productIndexName: 'products',
  querySuggestionsIndexName: 'suggestions',
  productIdAttribute: 'id',
});
