import { useBreakpointValue } from '@/theme';

/** Returns the number of cards in a row. The fraction shows that there are more. */
export const useSlidesPerView = () => useBreakpointValue({ base: 2.4, sm: 3.4, md: 4.5, lg: 6.4, xl: 7.4 });
