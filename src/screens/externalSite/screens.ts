export { ExternalSite } from './ExternalSite';
