import { readTag } from '@/utils/readTag';

/** Where a build without the tag `API_URL` finds its back end: the platform's public gateway. */
const defaultEndpoint = 'https://gateway.example.com/graphql';

export const endpoint = () => readTag('API_URL') || defaultEndpoint;

/** The least that the back end can be asked, to learn whether it can be reached. */
export const reachabilityAddress = () => `${endpoint()}?query=${encodeURIComponent('{__typename}')}`;
