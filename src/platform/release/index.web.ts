import type { Release } from './types';

export const release: Release = {
  // File names contain a hash of the content, so the page of a new release refers to other files.
  async hasNewerRelease() {
    const response = await fetch('/', { cache: 'no-store', headers: { accept: 'text/html' } }).catch(() => null);
    if (!response?.ok) return false;
    const page = await response.text();
    return [...document.querySelectorAll('body > script[src]')].some(
      (script) => !page.includes(script.getAttribute('src')!),
    );
  },
  reload: () => location.reload(),
};
