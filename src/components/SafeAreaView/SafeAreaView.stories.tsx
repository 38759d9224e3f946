/*
 * Shows the safe area around a short text, on white and on a theme colour.
 */
import { Text } from '@/components/Text/Text';
import { SafeAreaView } from './SafeAreaView';

export default { title: 'SafeAreaView', component: SafeAreaView, args: { children: <Text raw>Mercado Vila</Text> } };

export const Basic = {};
export const Coloured = { args: { bg: 'client.primaryLight.backgroundColor' } };
