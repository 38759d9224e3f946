/** A link of the browser's own: it can be reached by keyboard, copied and opened in another tab. */
export const linkTo = (href: string): object => ({ href, hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' } });
