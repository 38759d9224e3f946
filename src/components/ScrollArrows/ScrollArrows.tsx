import type { ScrollArrowsProps } from './types';

/** Fingers need none. */
export const ScrollArrows: (props: ScrollArrowsProps) => null = () => null;
