import type { ScrollArrowsProps } from './types';

/** Touch screens don't need them. */
export const ScrollArrows: (props: ScrollArrowsProps) => null = () => null;
