import { readTag } from '@/utils/readTag';

/** The platform's public gateway, for builds without the tag `API_URL`. */
const defaultEndpoint = 'https://gateway.example.com/graphql';

export const endpoint = () => readTag('API_URL') || defaultEndpoint;

/** The smallest possible query, to find out whether the back end is reachable. */
export const reachabilityUrl = () => `${endpoint()}?query=${encodeURIComponent('{__typename}')}`;
