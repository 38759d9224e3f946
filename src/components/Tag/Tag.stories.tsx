/*
 * Shows the tag in its sizes and variants and with colours of its own. alignSelf keeps the pill
 * from being stretched by its parent.
 */
import { Tag } from './Tag';

export default { title: 'Tag', component: Tag, args: { children: 'Fatiado', alignSelf: 'flex-start' } };

export const Basic = {};
export const Small = { args: { size: 'sm' } };
export const ExtraSmall = { args: { size: 'xs' } };
export const Primary = { args: { variant: 'primary', children: '25% OFF' } };
export const Secondary = { args: { variant: 'secondary', children: 'Leve 3, pague 2' } };
export const CustomColors = { args: { bgColor: '#25629B', color: 'white', children: 'Exclusivo do clube' } };
