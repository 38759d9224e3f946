import type { Domain } from '../domain';

/** Accepted but not stored: the log of operations shows what was sent. */
export const tracking: Domain = {
  mutations: {
    trackUser: () => true,
    trackUserClick: () => true,
    sendEmailToTheCompany: () => ({ message: 'success' }),
  },
};
