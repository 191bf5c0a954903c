/** What a shop can leave to another service. */

export { AlgoliaMixin } from './algolia';
export { CmsCategoriesMixin } from './cms-categories';
