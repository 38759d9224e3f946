import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

const invisible = { 'aria-hidden': true, inert: true, style: { opacity: 0, pointerEvents: 'none' } } as ViewProps;

/** Keeps the space of content that may still come, so that nothing moves when it does. */
export const Invisible = ({ children }: { children: ReactNode }) => <View {...invisible}>{children}</View>;
