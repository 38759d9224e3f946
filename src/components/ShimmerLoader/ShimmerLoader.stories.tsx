/*
 * Shows the loader in several shapes, and with its content loaded.
 */
import { Text } from '@/components/Text/Text';
import { ShimmerLoader } from './ShimmerLoader';

export default { title: 'ShimmerLoader', component: ShimmerLoader };

export const Bar = {};
/**
 * The width in `style` replaces the default of 200.
 */
export const Banner = { args: { height: 150, style: { width: '100%', borderRadius: 8 } } };
export const TabButton = { args: { width: 45, height: 50, style: { borderRadius: 25 } } };
export const Loaded = { args: { visible: true, children: <Text raw>R$ 12,90</Text> } };
