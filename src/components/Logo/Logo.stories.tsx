import { Logo } from './Logo';

export default { title: 'Logo', component: Logo, args: { transparent: false } };

export const Basic = {};
export const Transparent = { args: { transparent: true } };
