/*
 * Leaves both the check and the prompt to expo-store-review.
 */
import * as StoreReview from 'expo-store-review';
import type { Review } from './types';

export const review: Review = { isAvailable: StoreReview.isAvailableAsync, request: StoreReview.requestReview };
