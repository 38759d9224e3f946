import { ImageNotFound } from './ImageNotFound';

export default { title: 'ImageNotFound', component: ImageNotFound };

export const Basic = {};
export const Large = { args: { size: 100, labelProps: { width: 100, fontSize: 'sm' } } };
export const PictureOnly = { args: { withLabel: false } };
