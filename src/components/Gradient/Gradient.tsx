import { LinearGradient } from 'expo-linear-gradient';
import type { GradientProps } from './types';

/** A box with a linear gradient. */
export const Gradient = (props: GradientProps) => <LinearGradient {...props} />;
