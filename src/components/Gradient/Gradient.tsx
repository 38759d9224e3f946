import { LinearGradient } from 'expo-linear-gradient';
import type { GradientProps } from './types';

/** A box whose colours run into one another. */
export const Gradient = (props: GradientProps) => <LinearGradient {...props} />;
