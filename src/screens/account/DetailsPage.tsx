export { AccountDetails as DetailsPage } from './details/AccountDetails';
