import { differenceInDays } from 'date-fns/differenceInDays';
import { cacheAccess } from '@/client/cache';
import { GET_INSTALL_DATE, GET_LAST_REVIEW_DATE } from '@/client/local/documents';
import { review } from '@/platform/review';

const daysSince = (now: Date, date?: string) => (date ? differenceInDays(now, new Date(date)) : Infinity);

/** Saves the date of the first start, so that nobody is asked for a review in the first week. */
function setInitialInstallDate() {
  if (cacheAccess.readQuery(GET_INSTALL_DATE)?.installDate) return;
  cacheAccess.writeQuery(GET_INSTALL_DATE, { installDate: new Date().toISOString() });
}

/**
 * Requests a review, once a month at most. Call it at a good moment, such as when an order is confirmed. Never rejects.
 */
async function requestReview() {
  const now = new Date();
  if (daysSince(now, cacheAccess.readQuery(GET_LAST_REVIEW_DATE)?.lastReviewDate) <= 30) return;
  if (daysSince(now, cacheAccess.readQuery(GET_INSTALL_DATE)?.installDate) <= 7) return;
  try {
    if (!(await review.isAvailable())) return;
    await review.request();
    cacheAccess.writeQuery(GET_LAST_REVIEW_DATE, { lastReviewDate: now.toISOString() });
  } catch {
    // The next call tries again.
  }
}

export const useAppReview = () => ({ setInitialInstallDate, requestReview });
