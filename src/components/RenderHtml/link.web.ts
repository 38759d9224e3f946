/** Returns the props of a real link, which can be focused, copied and opened in another tab. */
export const linkTo = (href: string): object => ({ href, hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' } });
