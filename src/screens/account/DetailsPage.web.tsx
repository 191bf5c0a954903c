export { AccountDetailsWeb as DetailsPage } from './AccountDetailsWeb';
