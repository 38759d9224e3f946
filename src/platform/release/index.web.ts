import type { Release } from './types';

export const release: Release = {
  // Files are named by their content, so a new release's page names others than this one did.
  async isReplaced() {
    const answer = await fetch('/', { cache: 'no-store', headers: { accept: 'text/html' } }).catch(() => null);
    if (!answer?.ok) return false;
    const page = await answer.text();
    return [...document.querySelectorAll('body > script[src]')].some((own) => !page.includes(own.getAttribute('src')!));
  },
  reload: () => location.reload(),
};
